export { ThematicSendCard } from './ThematicSendCard';
