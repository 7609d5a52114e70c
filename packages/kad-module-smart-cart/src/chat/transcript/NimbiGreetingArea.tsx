/*
 * Draws what stands in the transcript before the first message: a centred loader while the chat is
 * being initialized, and after that a Markdown greeting with its prompt pills. A pressed pill goes
 * to the parent through `onPromptPress`, and nothing here keeps state. The label under the loader
 * is exported as well, because the transcript sets it beside its own loading indicator.
 */
import { CustomText, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import type { Greeting } from '../stream/greeting';
import { NimbiFollowUpPills } from './NimbiFollowUpPills';
import {
  NIMBI_LOADING_INDICATOR_CENTERED_DEFAULT_SIZE,
  NimbiLoadingResponseIndicator,
} from './NimbiLoadingResponseIndicator';
import { NimbiMarkdownText } from './NimbiMarkdownText';

interface GreetingProps extends Greeting {
  onPromptPress(prompt: string): void;
}

export function NimbiGreetingArea({
  isInitializingChat,
  ...greeting
}: GreetingProps & { isInitializingChat: boolean }) {
  if (!isInitializingChat) return <NimbiGreetingPromptSection {...greeting} />;
  return (
    <View style={styles.placeholder}>
      <NimbiLoadingResponseIndicator
        size={NIMBI_LOADING_INDICATOR_CENTERED_DEFAULT_SIZE}
        testID="nimbi-chat-greeting-bootstrap-loader"
      />
      <LoaderLabel value="Starting up..." />
    </View>
  );
}

function NimbiGreetingPromptSection({ greetingMessage, promptPills, onPromptPress }: GreetingProps) {
  return (
    <View style={styles.greeting}>
      <View>
        <NimbiMarkdownText text={greetingMessage} look="greeting" />
      </View>
      <NimbiFollowUpPills pills={promptPills} onPillPress={onPromptPress} />
    </View>
  );
}

export const LoaderLabel = ({ value }: { value: string }) => (
  <CustomText value={value} fontSize={14} lineHeight={20} fontColor={theme.colors.white} />
);

/**
 * The greeting grows into the free height of the scroll content and so stands in its middle; the
 * placeholder keeps a fixed distance of 100 from the top instead.
 */
const styles = StyleSheet.create({
  placeholder: { alignItems: 'center', gap: 8, paddingTop: 100, paddingHorizontal: 32 },
  greeting: { flexGrow: 1, justifyContent: 'center', gap: 12, paddingHorizontal: 20 },
});
