/*
 * Holds the button to its rules on colours, on presses and on the theme. The colour rule is tested
 * on getButtonColors alone, without rendering; the others draw a real Button and find it by its
 * role.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Button, darkTheme, lightTheme, TesselUIThemeProvider } from '..';
import { getButtonColors } from './getButtonColors';

test('an override that says nothing keeps the variant’s own look', () => {
  expect(getButtonColors({ variant: 'secondary', customBorderWidth: 0 }).borderWidth).toBe(1);
  expect(getButtonColors({ variant: 'tertiary', customButtonColor: 'staticLight' })).toEqual({
    ...getButtonColors({ variant: 'tertiary' }),
    backgroundColor: 'staticLight',
  });
});

test('a button that looks busy takes no press', () => {
  const onPress = jest.fn();
  render(
    <Button loading onPress={onPress}>
      Pay
    </Button>,
  );
  fireEvent.click(screen.getByRole('button'));
  expect(onPress).not.toHaveBeenCalled();
});

test('a change of theme recolours what is on the screen', () => {
  const screenIn = (theme: typeof lightTheme) => (
    <TesselUIThemeProvider theme={theme}>
      <Button variant="danger">Delete</Button>
    </TesselUIThemeProvider>
  );
  // The fill sits on the parent of the element with the button role. It is looked up anew at each
  // call, so the second reading sees the styles after the rerender.
  const fill = () => screen.getByRole('button').parentElement?.style.backgroundColor;
  const { rerender } = render(screenIn(lightTheme));
  expect(fill()).toBe('rgb(176, 18, 54)');
  rerender(screenIn(darkTheme));
  expect(fill()).toBe('rgb(215, 61, 76)');
});
