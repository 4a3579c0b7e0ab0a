/*
 * Shows three sample forms as tabs. The component holds only the index of the open tab; the tab
 * view uses it to pick a route from pages, and renderScene finds the form by that route's key.
 */
import { useNavigation } from '@react-navigation/native';
import { SceneMap, useNavigationHeader } from 'packages/tessel-ui';
import { TabViewContainer } from 'packages/tessel-ui/tabs/TabViewContainer';
import { useState } from 'react';
import { NestedInputForm, SchemaValidationForm, SimpleForm } from './forms';

const page = (key: string, title: string) => ({ id: key, key, title });

/**
 * Each key here needs a scene of the same name in renderScene, and the order is that of the tabs.
 */
const pages = [
  page('simpleForm', 'Simple Form'),
  page('schemaValidationForm', 'Schema Validation'),
  page('nestedInputForm', 'Nested Input'),
];
/**
 * Built once outside the component, because a new SceneMap on each render would remount the forms
 * and lose their input.
 */
const renderScene = SceneMap({
  simpleForm: SimpleForm,
  schemaValidationForm: SchemaValidationForm,
  nestedInputForm: NestedInputForm,
});

/** The ways to build a form, to be tried by hand. */
export default function DebugSharedFormScreen() {
  useNavigationHeader({ navigation: useNavigation(), title: 'Shared Forms' });
  const [index, setIndex] = useState(0);
  return (
    <TabViewContainer
      routes={pages}
      currentIndex={index}
      onIndexChange={setIndex}
      renderScene={renderScene}
      scrollEnabled
      lazy
    />
  );
}
