import { WebViewAutoHeight } from 'packages/components';
import { useQueryExperiment } from 'packages/experiments';
import { Box } from 'packages/tessel-ui';
import { lazy, Suspense } from 'react';

// Its kit reads whole web pages, and most customers never need that.
const TopupInstructionHtmlRenderer = lazy(() => import('./TopupInstructionHtmlRenderer'));

/** The page at `uri` that explains how to pay, among the app's own content. */
export function TopupInstructionSection({ uri }: { uri: string | undefined }) {
  const { data, isLoading } = useQueryExperiment('deposit-new-how-to');
  if (!uri || isLoading) return null;
  if (data?.value !== 'on') return <InstructionPage uri={uri} />;
  return (
    <Suspense fallback={null}>
      <TopupInstructionHtmlRenderer uri={uri} failed={<InstructionPage uri={uri} />} />
    </Suspense>
  );
}

const InstructionPage = ({ uri }: { uri: string }) => (
  <Box minHeight={100}>
    <WebViewAutoHeight source={{ uri }} scrollEnabled={false} />
  </Box>
);
