// Loaded at start-up with all it names: what is heavy loads on use.
export { AnimatedBox } from './AnimatedBox';
export { Box } from './Box';
export { Button } from './button/Button';
export { Image } from './Image';
export { BottomSheet } from './sheet/BottomSheet';
export { BottomSheetService } from './sheet/BottomSheetService';
export { BottomSheetServiceComponent } from './sheet/BottomSheetServiceComponent';
export { useSnackbar, withSnackbar } from './snackbar/localSnackbar';
export { SnackbarService } from './snackbar/SnackbarService';
export { SnackbarServiceComponent } from './snackbar/SnackbarServiceComponent';
export { Text } from './Text';
export { TesselUIThemeProvider, ThemeContext, useTheme } from './theme/ThemeContext';
export { darkTheme, lightTheme } from './theme/theme';
export { IconButton } from './touchables/IconButton';
export { Pressable } from './touchables/Pressable';
export { TouchableHighlight } from './touchables/TouchableHighlight';
export { TouchableOpacity } from './touchables/TouchableOpacity';
