/*
 * Lays out the page of a check in the sign-in flow: a centred title and text, then the fields the
 * caller passes as children, with the buttons handed to FormPage apart from them. It holds no
 * state, so what the buttons do stays with the caller.
 */
import { CustomText, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormPage } from '../ui/FormPage';
import { Title } from '../ui/Title';

interface GatePageProps {
  title: string;
  titleSize?: number;
  text: string;
  buttons: ReactNode;
  children: ReactNode;
}

export function GatePage({ title, titleSize = 26, text, buttons, children }: GatePageProps) {
  return (
    <FormPage buttons={buttons}>
      <View style={styles.intro}>
        <Title value={title} headingLevel={1} fontSize={titleSize} lineHeight={32} textAlign="center" />
        <CustomText value={text} fontSize={16} lineHeight={22} fontColor={theme.colors.greyLight} textAlign="center" />
      </View>
      {children}
    </FormPage>
  );
}

const styles = StyleSheet.create({ intro: { gap: 16, marginBottom: 32 } });
