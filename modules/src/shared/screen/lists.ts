export { SectionList, StyledFlatList, StyledScrollView } from 'packages/components/screen/themedLists';
