/** Plays at once, in its place, with little of YouTube's branding. */
export const videoAddress = (videoId: string) =>
  `https://www.youtube.com/embed/${encodeURIComponent(videoId)}?autoplay=1&playsinline=1&modestbranding=1`;

/** The video that a page is about: "https://www.youtube.com/watch?v=dQw4w9WgXcQ". */
export const videoIdIn = (address = ''): string | undefined => address.split('=')[1]?.split('&')[0];

export const thumbnailAddress = (videoId: string) =>
  `https://i.ytimg.com/vi/${encodeURIComponent(videoId)}/sddefault.jpg`;

/** As people share it. */
export const shortLinkTo = (videoId: string) => `https://youtu.be/${encodeURIComponent(videoId)}`;
