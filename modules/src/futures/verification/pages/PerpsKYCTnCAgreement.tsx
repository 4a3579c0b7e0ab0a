/*
 * Shows the terms made out for one payload and lets the customer continue once they are loaded and
 * the box is ticked. The pages of the answer pass through Section to a scrolling column of
 * documents, and a picker above it jumps to one of them by its measured position. Sending the form
 * is left to onSubmit.
 */
import { IdentityScreenWrapper } from 'modules/identity/ekyc/form/public';
import { SimpleCheckbox } from 'modules/shared/controls/SimpleCheckbox';
import { FramedInput } from 'modules/shared/form/LabelledInput';
import { withBottomSheet } from 'modules/shared/pickers/withBottomSheet';
import { LoadingCircle } from 'packages/components/loaders';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { useFetch, useQuery } from 'packages/network';
import { Box, Button } from 'packages/tessel-ui';
import { type ComponentRef, useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import type { PerpsKYCPayload } from '../answers';
import { fetchPerpsKYCTnC } from '../api';
import { stepOf } from '../steps';
import { TermsDocument } from './TermsDocument';

type Document = { title: string; content: string };
type Props = { payload: PerpsKYCPayload; onBack: () => void; onSubmit: () => void };

/** The last page: the customer reads the terms, made out in their name, and agrees to them. */
export function PerpsKYCTnCAgreement({ payload, onBack, onSubmit }: Props) {
  const { t } = useTranslation();
  const fetch = useFetch(fetchPerpsKYCTnC);
  // The payload is part of the key, so changed answers fetch their own terms instead of showing
  // those cached for earlier ones.
  const terms = useQuery({
    queryKey: ['user_perps_kyc_tnc', payload],
    queryFn: async () => (await fetch(payload)).data.data.tnc_pages,
  });
  const [isAgreed, setAgreed] = useState(false);
  const { stepNumber, titleKey } = stepOf('tnc-agreement');
  // An empty list counts as no terms: both the checkbox and the button stay disabled, so that
  // nothing can be agreed to before there is something to read.
  const isThere = Boolean(terms.data?.length);
  return (
    <IdentityScreenWrapper
      headerTitleKey="pro.futures.kyc.tnc.header"
      customBackHandler={onBack}
      showCloseButton
      step={stepNumber}
      totalStep={4}
      isStill
      title={t(titleKey)}
      testID="perps_kyc_main_screen"
      footer={
        <>
          <SimpleCheckbox
            value={isAgreed}
            onChange={setAgreed}
            disabled={!isThere}
            label={t('pro.futures.kyc.tnc.checkbox_agree')}
            testID="checkbox-tnc"
          />
          <Button onPress={onSubmit} disabled={!isThere || !isAgreed} testID="btn-continue">
            {t('pro.futures.kyc.info.continue.cta')}
          </Button>
        </>
      }
    >
      <Section
        of={terms}
        loading={
          <Box flex={1} alignItems="center" justifyContent="center">
            <LoadingCircle />
          </Box>
        }
      >
        {(documents) => <Documents documents={documents} />}
      </Section>
    </IdentityScreenWrapper>
  );
}

const DocumentPicker = withBottomSheet(FramedInput);

function Documents({ documents }: { documents: Document[] }) {
  const { t } = useTranslation();
  // Follows the picker only; scrolling by hand leaves it as it is.
  const [chosen, setChosen] = useState(0);
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  // The top edge of each document, by index. A ref is enough, since a new measurement changes
  // nothing on the screen and is read only when a title is picked.
  const tops = useRef<number[]>([]);
  const titles = documents.map(({ title }) => title);
  return (
    <Box flex={1}>
      <DocumentPicker
        accessibilityLabel={t('Document')}
        bottomSheetPlaceholder={t('Document')}
        isShowErrorMessage={false}
        data={titles}
        value={titles[chosen]}
        onChange={(title) => {
          // The picker hands back a title, not a position. Titles have to differ, as they also
          // serve as React keys and indexOf stops at the first match.
          const index = titles.indexOf(title);
          setChosen(index);
          // With tops of 0, 640 and 1310, the third title scrolls to 1310. A document that hasn't
          // been laid out yet has no top, and the list goes to its start.
          scroll.current?.scrollTo({ y: tops.current[index] ?? 0, animated: true });
        }}
        testID="dropdown-tnc-document"
      />
      <ScrollView ref={scroll} style={{ flex: 1 }}>
        {documents.map(({ title, content }, index) => (
          <Box
            key={title}
            borderTopWidth={index > 0 ? 0.5 : 0}
            borderColor="outline"
            py="s"
            onLayout={({ nativeEvent }) => {
              // Each box is a direct child of the scrolled content, so y is already the offset
              // that scrollTo expects. Layout reports again when heights change, which keeps the
              // tops current.
              tops.current[index] = nativeEvent.layout.y;
            }}
          >
            <TermsDocument html={content} />
          </Box>
        ))}
      </ScrollView>
    </Box>
  );
}
