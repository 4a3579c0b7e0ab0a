/*
 * Draws the underlined name of a margin figure; a press opens an explanation with links to
 * articles. Label, title and text all come from translation keys built out of the one name.
 */
import { K_PERPS_MARGIN_LINKS } from 'modules/pro/core/public';
import { useTranslation } from 'packages/i18n';
import { Text } from 'packages/tessel-ui';
import { DashedUnderlineTouchableItem } from '../controls/DashedUnderlineTouchableItem';
import { explain } from '../controls/explain';

/** Names a figure of margin, and explains it. */
export function MarginLabel({ name }: { name: 'available_margin' | 'margin_cost' }) {
  const { t } = useTranslation();
  // For margin_cost the title's key becomes pro.futures.margin_cost.bottomsheet.title. A further
  // name needs its label, title and desc among the translations.
  const sheet = `pro.futures.${name}.bottomsheet`;
  return (
    <DashedUnderlineTouchableItem
      onPress={() =>
        explain({ title: `${sheet}.title`, text: `${sheet}.desc`, article: { links: K_PERPS_MARGIN_LINKS } })
      }
    >
      <Text variant="label10" color="inkTertiary">
        {t(`pro.futures.${name}.label`)}
      </Text>
    </DashedUnderlineTouchableItem>
  );
}
