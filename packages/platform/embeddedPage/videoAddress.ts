/** Plays at once, in its place, with little of YouTube's branding. */
export const videoAddress = (videoId: string) =>
  `https://www.youtube.com/embed/${encodeURIComponent(videoId)}?autoplay=1&playsinline=1&modestbranding=1`;
