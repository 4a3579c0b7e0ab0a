/** What this tab hears from the others of the same browser; returns what tells them something. It is kept nowhere. */
export function tellOtherTabs<News>(subject: string, hear: (news: News) => void): (news: News) => void {
  if (!('BroadcastChannel' in globalThis)) return () => {};
  const channel = new BroadcastChannel(subject);
  channel.onmessage = ({ data }) => hear(data as News);
  return (news) => channel.postMessage(news);
}
