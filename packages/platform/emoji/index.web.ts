let answer: boolean | undefined;

/** Some systems have no flags among their letters. Where a drawn one has no colour, its name has to do. */
export function canDrawFlags(): boolean {
  answer ??= isColoured('\u{1F1EE}\u{1F1E9}');
  return answer;
}

function isColoured(letter: string): boolean {
  const context = document.createElement('canvas').getContext('2d', { willReadFrequently: true });
  if (!context) return false;
  context.font = '16px sans-serif';
  context.fillText(letter, 0, 16);
  const { data } = context.getImageData(0, 0, 24, 24);
  return data.some((value, index) => index % 4 === 0 && Math.abs(value - data[index + 1]!) > 60);
}
