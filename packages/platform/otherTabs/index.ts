/** On a phone the app is open once. */
export const tellOtherTabs =
  <News>(_subject: string, _hear: (news: News) => void) =>
  (_news: News): void => {};
