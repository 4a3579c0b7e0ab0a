export { AcademyTab } from './academy/AcademyTab';
export { NewsTab } from './news/NewsTab';
