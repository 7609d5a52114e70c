import type { ParamListBase } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { DocumentPage, type HelpCategoryParams, RenderMarkdownRules } from 'kad-engine';
import { useLayoutEffect } from 'react';
import { routeOf, Screens } from '../constants';

interface MarkdownCategoriesProps {
  navigation: NativeStackNavigationProp<ParamListBase>;
  route: { params: HelpCategoryParams };
}

/** A text that another one links to. Its own links open further pages on top. */
export function MarkdownCategories({ navigation, route }: MarkdownCategoriesProps) {
  const { categoryPath, categoryName } = route.params;
  // The page above this one names it as the way back.
  useLayoutEffect(() => navigation.setOptions({ title: categoryName }), [navigation, categoryName]);
  return (
    <DocumentPage
      documentId={categoryPath}
      rules={RenderMarkdownRules(navigation.push, routeOf(Screens.MarkdownCategories))}
      failureMessage="Sorry, we couldn't fetch content"
    />
  );
}
