/*
 * Draws the bar under the chat: a text field, a photo button and, at the right end, either a send
 * button or a microphone. The text lives in the conversation, so typing goes through
 * `setInputText` and comes back as `value`; the voice hook is handed the same setter. The photo
 * belongs to the parent, which also does the sending. The voice status decides what is locked
 * meanwhile.
 */
import { useObserved } from 'kad-engine/slices';
import {
  AddPhotoCameraIcon,
  ArrowUpIcon,
  CustomText,
  Fonts,
  NimbiChatIcon,
  TouchRoom,
  theme,
  VoiceIcon,
} from 'kad-ui-library';
import { useEffect, useRef } from 'react';
import { Platform, StyleSheet, TextInput, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { RecordingStatus } from '../../constants';
import { IconButton } from '../../ui/IconButton';
import { Picture } from '../../ui/Picture';
import type { Conversation } from '../conversation/Conversation';
import { RECORDING_COLOR, RecordingOverlay } from './RecordingOverlay';
import { useVoiceRecording, type Voice } from './useVoiceRecording';

const { colors } = theme;
/**
 * Goes to the microphone as `delayLongPress`, beside an empty `onLongPress`: in React Native a
 * press held this long goes to that handler and no longer counts as a tap.
 */
const TAP_LIMIT_MS = 500;
/**
 * Shared by the styles and `useRestingBarHeight`, so that the computed height follows the layout:
 * 12 + 52 + 10 = 74, plus the bottom inset.
 */
const BAR = { above: 12, row: 52, below: 10 };

/**
 * At least 2, so without a safe area inset the resting bar is 76 high.
 */
const useBottomInset = () => Math.max(useSafeAreaInsets().bottom, 2);

/** With one line of text and no photo. */
export const useRestingBarHeight = () => BAR.above + BAR.row + BAR.below + useBottomInset();

/** A browser's field starts two lines high and does not grow; there the return key sends only with `blurOnSubmit`. */
const browserProps = Platform.select({ web: { rows: 1, blurOnSubmit: true } });
/**
 * Lets a browser's field grow with its text, up to the `maxHeight` of its style. On other
 * platforms this is undefined, which a style array ignores.
 */
const browserStyle = Platform.select<object>({ web: { fieldSizing: 'content', outlineStyle: 'none' } });

interface NimbiChatInputProps {
  conversation: Conversation;
  imageUri?: string;
  /**
   * The text comes untrimmed, and it is empty when a photo is sent alone.
   */
  onSendPress(text: string): void;
  onImagePress(): void;
  onImageRemove(): void;
}

export function NimbiChatInput({
  conversation,
  imageUri,
  onSendPress,
  onImagePress,
  onImageRemove,
}: NimbiChatInputProps) {
  const value = useObserved(conversation, (state) => state.inputText);
  const isResponseLoading = useObserved(conversation, (state) => state.isAwaitingStream);
  const onChangeText = (text: string) => conversation.setInputText(text);
  const voice = useVoiceRecording(onChangeText);
  const paddingBottom = useBottomInset();

  // Every status but Idle locks the field and the photo button, beginning with the question for
  // permission.
  const isBusy = voice.status !== RecordingStatus.Idle;
  const isTranscribing = voice.status === RecordingStatus.Transcribing;
  // An awaited answer blocks sending but not typing, so the next question can be written
  // meanwhile.
  const isSendDisabled = isTranscribing || isResponseLoading;
  // The return key calls this too and knows nothing of the disabled button, so the check has to be
  // repeated here.
  const send = () => isSendDisabled || onSendPress(value);

  const field = useRef<TextInput>(null);
  // The cleanup runs after the render in which `isTranscribing` has turned false, when the field
  // is editable again. It runs after a failed transcription as well, and on unmounting, when the
  // ref is already empty.
  useEffect(() => {
    if (!isTranscribing) return;
    // When the transcript has come, it can be corrected at once.
    return () => field.current?.focus();
  }, [isTranscribing]);

  // The order in the row matters: the overlay is positioned absolutely and covers what stands
  // before it, while the microphone comes after it and stays on top. With text or a photo the send
  // button takes the microphone's place, so a recording starts from an empty bar.
  return (
    <View style={[styles.shell, { paddingBottom }]}>
      {imageUri && <PhotoPreview uri={imageUri} onRemove={onImageRemove} />}
      <View style={styles.row}>
        <NimbiChatIcon />
        <TextInput
          ref={field}
          multiline
          value={value}
          onChangeText={onChangeText}
          onSubmitEditing={send}
          editable={!isBusy}
          placeholder={isTranscribing ? 'Transcribing...' : 'Chat with Nimbi'}
          placeholderTextColor={colors.greyLighter}
          accessibilityLabel="Chat with Nimbi"
          returnKeyType="go"
          submitBehavior="submit"
          allowFontScaling={false}
          style={[styles.field, browserStyle]}
          {...browserProps}
        />
        <IconButton label="Add photo" testID="nimbi-chat-image-button" disabled={isBusy} onPress={onImagePress}>
          <AddPhotoCameraIcon size={24} color={isBusy ? colors.greyLightest : colors.charcoalbase} />
        </IconButton>
        <RecordingOverlay voice={voice} />
        {value || imageUri ? (
          <IconButton label="Send message" testID="nimbi-chat-send-button" disabled={isSendDisabled} onPress={send}>
            <View style={[styles.send, isSendDisabled && styles.sendDisabled]}>
              <ArrowUpIcon />
            </View>
          </IconButton>
        ) : (
          <Microphone voice={voice} disabled={isTranscribing} />
        )}
      </View>
    </View>
  );
}

/** The tap is a button's and not a gesture's, so that screen readers and keyboards can start and stop a recording. */
function Microphone({ voice: { isRecording, dragX, slide, tap }, disabled }: { voice: Voice; disabled: boolean }) {
  // Reads the shared value in a worklet, so the button follows the finger without a render.
  const following = useAnimatedStyle(() => ({ transform: [{ translateX: dragX.get() }] }));
  return (
    <GestureDetector gesture={slide}>
      <Animated.View style={following}>
        <IconButton
          label={isRecording ? 'Tap to send' : 'Start recording'}
          testID="nimbi-chat-input-button"
          disabled={disabled}
          onPress={tap}
          delayLongPress={TAP_LIMIT_MS}
          onLongPress={() => {}}
          activeOpacity={0.8}
          style={isRecording && styles.liveMicrophone}
        >
          <VoiceIcon color={isRecording ? RECORDING_COLOR : undefined} />
        </IconButton>
      </Animated.View>
    </GestureDetector>
  );
}

/**
 * The remove button sticks out 8 above the thumbnail. The preview's margin of 4 and the shell's
 * padding of 12 leave 16 there, so it stays inside the bar.
 */
function PhotoPreview({ uri, onRemove }: { uri: string; onRemove(): void }) {
  return (
    <View style={styles.preview}>
      <Picture uri={uri} label="Selected image preview" style={styles.thumbnail} />
      <IconButton
        label="Remove image"
        testID="nimbi-chat-remove-image-button"
        size={22}
        onPress={onRemove}
        style={styles.remove}
      >
        <TouchRoom />
        <CustomText value="✕" fontSize={11} fontColor={colors.white} />
      </IconButton>
    </View>
  );
}

/**
 * The row has a `minHeight` and no fixed height, because it grows with the field, up to 110 + 2 ×
 * 8 = 126. `minWidth: 0` lets the field shrink in a browser, where a flex item otherwise keeps the
 * width of its content.
 */
const styles = StyleSheet.create({
  shell: {
    paddingTop: BAR.above,
    paddingHorizontal: 12,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: colors.white,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: BAR.row,
    marginBottom: BAR.below,
    paddingLeft: 14,
    paddingRight: 4,
    borderRadius: 26,
    backgroundColor: colors.skyLighter,
  },
  field: {
    flex: 1,
    minWidth: 0,
    maxHeight: 110,
    marginVertical: 8,
    paddingVertical: 0,
    paddingHorizontal: 10,
    fontFamily: Fonts.OpenSansRegular400,
    fontSize: 16,
    color: colors.charcoalbase,
  },
  send: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: colors.brindleTeal,
  },
  sendDisabled: { backgroundColor: colors.skyDark },
  liveMicrophone: { borderRadius: 22, backgroundColor: colors.white },
  preview: { alignSelf: 'flex-start', marginTop: 4, marginBottom: 12, marginLeft: 4 },
  thumbnail: { width: 64, height: 64, borderRadius: 12 },
  remove: { position: 'absolute', top: -8, right: -8, borderRadius: 11, backgroundColor: colors.charcoalbase },
});
