/** How a button looks that stands at the end of a bar of tabs. */
export const besideTabs = {
  width: 48,
  alignSelf: 'stretch',
  alignItems: 'center',
  justifyContent: 'center',
  borderBottomWidth: 1,
  borderColor: 'borderSecondary',
  borderRadius: 'none',
} as const;
