import { LoadingCircle } from 'packages/components/loaders/LoadingCircle';
import { type ReactNode, Suspense } from 'react';

type Props = {
  children: ReactNode;
  /** A raw colour for the spinner. */
  color?: string;
  /** Stands in for the spinner. */
  renderLoading?: () => ReactNode;
};

/** Shows a spinner while something inside still loads its code or data. */
export function RenderAfterInteraction({ children, color, renderLoading }: Props) {
  return <Suspense fallback={renderLoading ? renderLoading() : <LoadingCircle color={color} />}>{children}</Suspense>;
}
