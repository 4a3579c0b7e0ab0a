export { Section } from 'packages/components/states/Section';
