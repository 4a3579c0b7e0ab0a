type Gradient = readonly [string, string, ...string[]];

const gradients: readonly [Gradient, ...Gradient[]] = [
  ['#11998E', '#1BD851', '#C5DE1C'],
  ['#E30F66', '#EC9329'],
  ['#E30F66', '#EC9329'],
  ['#3867FF', '#33F477'],
  ['#E20382', '#9B33F0', '#3867FF'],
];

/** The colours that belong to a name, the same on every device. */
export function generateGradientByUsername(name = ''): Gradient {
  // The first character is the "@" of every username.
  const sum = [...name.slice(1)].reduce((total, character) => total + character.charCodeAt(0), 0);
  return gradients[sum % gradients.length] ?? gradients[0];
}
