// Loaded at start-up with all it names: what is heavy loads on use.
export { AnimatedBox } from './AnimatedBox';
export { Box } from './Box';
export { Image } from './Image';
export { Text } from './Text';
export { TesselUIThemeProvider, ThemeContext, useTheme } from './theme/ThemeContext';
export { darkTheme, lightTheme } from './theme/theme';
