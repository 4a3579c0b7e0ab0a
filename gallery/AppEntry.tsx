/*
 * Reads the page's name, theme, text size and language from the address once, when the module
 * loads, and draws that page inside the providers it needs. Drawing waits until the texts are
 * ready.
 */
import { startTexts } from 'app/texts';
import i18n from 'packages/i18n';
import { Box, darkTheme, lightTheme, TesselUIThemeProvider, Text, TouchableHighlight } from 'packages/tessel-ui';
import { loadFonts } from 'packages/tessel-ui/fonts';
import { lazy, Suspense, use } from 'react';
import { ScrollView } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Hosts } from './Hosts';
import { largeText } from './largeText';
import { sections } from './sections';

const query = new URLSearchParams(window.location.search);
const name = window.location.pathname.slice(1);

const chosen = query.get('theme') === 'dark' ? darkTheme : lightTheme;
/**
 * The size comes in per cent: text=200 gives a factor of 2.
 */
const theme = query.has('text') ? largeText(chosen, Number(query.get('text')) / 100) : chosen;

/**
 * Started once, outside any component, because use needs the same promise at each render.
 */
const texts = (async () => {
  await startTexts();
  await i18n.changeLanguage(query.get('lang') ?? 'id');
})();

/**
 * An unknown or empty name leaves this undefined, and the list of pages is shown.
 */
const Section = sections[name] && lazy(sections[name]);

void loadFonts();

/**
 * The gallery of controls: `/buttons?theme=dark&lang=en&text=200` shows one page in a theme, in a language and with
 * texts of a size in per cent; without a name, the list of pages.
 */
export function AppEntry() {
  return (
    <SafeAreaProvider>
      <TesselUIThemeProvider theme={theme}>
        <Box flex={1} bg="canvasPrimary">
          <Suspense>
            <ScrollView>
              <Page />
            </ScrollView>
          </Suspense>
          <Hosts />
        </Box>
      </TesselUIThemeProvider>
    </SafeAreaProvider>
  );
}

function Page() {
  // Suspends before the section is drawn, so its loader is first called when the language is set.
  use(texts);
  return Section ? <Section /> : <Contents />;
}

function Contents() {
  // A full page load, so the constants above are read anew; the query is carried along.
  return Object.keys(sections).map((key) => (
    <TouchableHighlight key={key} p="m" onPress={() => window.location.assign(`/${key}${window.location.search}`)}>
      <Text variant="label16">{key}</Text>
    </TouchableHighlight>
  ));
}
