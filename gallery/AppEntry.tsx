import { lazy, Suspense } from 'react';
import { ScrollView, Text } from 'react-native';
import { sections } from './sections';

/** The gallery of controls: `/buttons?theme=dark&lang=id` shows one page; without a name, the list of pages. */
export function AppEntry() {
  const name = window.location.pathname.slice(1);
  const load = sections[name];
  if (!load) {
    return (
      <ScrollView>
        {Object.keys(sections).map((key) => (
          <Text
            key={key}
            style={{ padding: 12 }}
            onPress={() => window.location.assign(`/${key}${window.location.search}`)}
          >
            {key}
          </Text>
        ))}
      </ScrollView>
    );
  }
  const Section = lazy(load);
  return (
    <Suspense>
      <Section />
    </Suspense>
  );
}
