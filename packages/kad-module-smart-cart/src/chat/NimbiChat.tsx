/*
 * Shows the chat screen and joins one Conversation, which holds the chat's state, to the views
 * around it. The views get the conversation itself or callbacks to it, and the screen observes
 * just the two values that it needs. The photo picker keeps its image apart from the conversation,
 * so it is send that hands the image over and clears it. The conversation starts loading before
 * the route's parameters are applied, because the later call outdates the earlier one.
 */
import { type ScreenProps, safeNavigate } from 'kad-engine';
import { useObserved } from 'kad-engine/slices';
import { LinearGradient } from 'kad-platform/linear-gradient';
import { FileUploadModal } from 'kad-ui-library';
import { useEffect, useState } from 'react';
import { Keyboard, KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useRushkoCart } from '../delivery/bridge';
import { NimbiScreenHeader } from '../ui/NimbiScreenHeader';
import { Conversation } from './conversation/Conversation';
import { NimbiChatInput } from './input/NimbiChatInput';
import { useNimbiChatImagePicker } from './input/useNimbiChatImagePicker';
import { NimbiChatBasketShortcut } from './NimbiChatBasketShortcut';
import { NimbiMenuModal } from './NimbiMenuModal';
import { Transcript } from './transcript/Transcript';

type Props = ScreenProps<'module-smart-cart-NimbiChat'>;

export function NimbiChat(props: Props) {
  const conversation = useConversation(props);
  const transcriptKey = useObserved(conversation, (state) => state.transcriptKey);
  const isCartRefreshing = useObserved(conversation, (state) => state.isCartRefreshing);
  const photo = useNimbiChatImagePicker();
  const [isMenuVisible, setIsMenuVisible] = useState(false);

  function send(text: string, isPill?: boolean) {
    // A refused message, for instance while an answer is still coming, leaves the photo and the
    // keyboard as they are, so that the customer can send it later. A pill takes a selected photo
    // along too.
    if (!conversation.sendMessage(text, { image: photo.selectedImage, isPill })) return;
    photo.clearImage();
    Keyboard.dismiss();
  }

  return (
    <LinearGradient colors={['#1F2F3B', '#3F6B73']} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.fill}>
      <SafeAreaView edges={['left', 'right']} style={styles.fill}>
        <KeyboardAvoidingView behavior="padding" style={styles.fill}>
          <NimbiScreenHeader title="Nimbi Chat" onMenuPress={() => setIsMenuVisible(true)} />
          <View style={styles.fill}>
            <Transcript key={transcriptKey} conversation={conversation} onPillPress={(pill) => send(pill, true)} />
            <NimbiChatBasketShortcut isLoading={isCartRefreshing} />
          </View>
          <NimbiChatInput
            conversation={conversation}
            imageUri={photo.selectedImage?.uri}
            onSendPress={send}
            onImagePress={photo.showModal}
            onImageRemove={photo.clearImage}
          />
        </KeyboardAvoidingView>
      </SafeAreaView>
      <NimbiMenuModal
        visible={isMenuVisible}
        onClose={() => setIsMenuVisible(false)}
        onReturnChatHistory={() => {
          // The menu does not hide itself after a choice, so its flag is reset here.
          setIsMenuVisible(false);
          safeNavigate('module-smart-cart-ChatHistory');
        }}
        onStartNewChat={() => {
          setIsMenuVisible(false);
          conversation.startNewChat();
        }}
      />
      <FileUploadModal
        title="Add a photo"
        testID="nimbi-chat-file-upload-modal"
        isVisible={photo.isModalVisible}
        onClose={photo.hideModal}
        onTakePhoto={photo.takePhoto}
        onChoosePhoto={photo.selectFromLibrary}
      />
    </LinearGradient>
  );
}

/** Lives as long as the screen, and follows its focus and its route's parameters. */
function useConversation({ route, navigation }: Props) {
  const { getAndUpdateAllCarts } = useRushkoCart();
  // The initialiser runs for the first render only, so later renders keep this conversation and
  // the cart function that it was given then.
  const [conversation] = useState(() => new Conversation(getAndUpdateAllCarts));
  const { startNewChat, resumedChatHistoryPayload } = route.params ?? {};

  useEffect(() => {
    conversation.loadInitialConversation();
    return () => conversation.close();
  }, [conversation]);

  useEffect(() => navigation.addListener('blur', () => conversation.blur()), [conversation, navigation]);

  // On opening with parameters this runs after the loading effect above, and the raised start-up
  // number in Conversation makes that first load drop out. startNewChat wins when both are given.
  useEffect(() => {
    if (startNewChat) conversation.startNewChat();
    else if (resumedChatHistoryPayload) conversation.resume(resumedChatHistoryPayload);
    else return;
    // Cleared parameters end in the return above. If they stayed, a later visit with startNewChat
    // true again would change no dependency, and no new chat would start.
    navigation.setParams({ startNewChat: undefined, resumedChatHistoryPayload: undefined });
  }, [conversation, navigation, startNewChat, resumedChatHistoryPayload]);

  return conversation;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
