/*
 * The filled price tag, in canvasSuccess unless the caller gives a color; the circle of radius 1.5
 * is a hole.
 */
import { Icon, type IconProps } from './Icon';

/**
 * A default export, so it is imported without braces, unlike Fee.
 */
export default function FeeFilled(props: IconProps) {
  return (
    <Icon
      {...props}
      token="canvasSuccess"
      solid="M3.13 6v5.71a3.37 3.37 0 0 0 1 2.36l6.5 6.5a.87.87 0 0 0 .01.01 3.38 3.38 0 0 0 4.72 0 .88.88 0 0 0 .01-.01l5.2-5.2a.88.88 0 0 0 .01-.01 3.38 3.38 0 0 0 0-4.72.87.87 0 0 0-.01-.01l-6.5-6.5c-.2-.22-.43-.4-.68-.55-.26-.15-.54-.27-.82-.34-.29-.08-.58-.11-.87-.11H6A2.87 2.87 0 0 0 3.13 6zM8.5 10a1.5 1.5 0 0 1 0-3 1.5 1.5 0 0 1 0 3z"
    />
  );
}
