/*
 * Asks for the reason, photos and note of one product at a time and hands the finished item back
 * to the hook that steps through the list. useTellUsMore owns the items and the position, while
 * AnswerForm holds a draft that reaches the list only through onSave. The draft is read from the
 * item once, when the form mounts, so moving to another product relies on a new formKey to mount a
 * fresh form. Confirming and skipping both go through save, which decides whether the next product
 * or the review follows.
 */
import { generateTestId, type ScreenProps } from 'kad-engine';
import { Button, ScrollViewWithFooter } from 'kad-ui-library';
import { useRef, useState } from 'react';
import { type ScrollView, StyleSheet } from 'react-native';
import { showBackupPrompt } from '../../credits/backupPrompt';
import { AdditionalNotes } from '../../credits/reasons/AdditionalNotes';
import { ClaimReasonList } from '../../credits/reasons/ClaimReasonList';
import { ProductMediaUploader } from '../../credits/reasons/ProductMediaUploader';
import { ReturnProductHeaderSection } from '../../credits/reasons/ReturnProductHeaderSection';
import type { SelectedReturnItem } from '../selection';
import { StepFrame, stepStyles } from '../ui/StepFrame';
import { isComplete, skipped, withAnswer } from './answers';
import { useTellUsMore } from './useTellUsMore';

/**
 * A fixed scroll position, not a measured one: it has to be adjusted when the content above the
 * uploader changes height.
 */
const UPLOAD_BOX_OFFSET = 350;
/** Until the keyboard has begun to rise. */
const KEYBOARD_DELAY_MS = 80;

export function TellUsMoreScreen({ route }: ScreenProps<'kad-module-rushko-TellUsMoreScreen'>) {
  const { item, formKey, progress, isLast, isEditing, save, goBack } = useTellUsMore(route.params);
  const headings = isEditing ? { heading: 'Edit Return Details' } : { heading: 'Tell Us More', subHeading: progress };
  return (
    <StepFrame header={{ ...headings, onBack: goBack }}>
      {item && <AnswerForm key={formKey} item={item} isLast={isLast} isEditing={isEditing} onSave={save} />}
    </StepFrame>
  );
}

interface AnswerFormProps {
  item: SelectedReturnItem;
  isLast: boolean;
  isEditing: boolean;
  onSave: (item: SelectedReturnItem) => void;
}

/**
 * The state below starts from the item and does not follow it afterwards. Rendered without a new
 * key, the form would show the previous product's answers and save them onto the next one.
 */
function AnswerForm({ item, isLast, isEditing, onSave }: AnswerFormProps) {
  const [reason, setReason] = useState(item.selectedReason);
  // Photos outlive a change of reason while the form is mounted: switching to a reason without
  // pictures hides the uploader, and switching back shows them again. Only withAnswer drops them,
  // on saving.
  const [photos, setPhotos] = useState(item.damagedProductImages ?? []);
  const [note, setNote] = useState(item.additionalNotes ?? '');
  const [hasPrompted, setHasPrompted] = useState(false);
  const scrollView = useRef<ScrollView>(null);
  const answer = { reason, photos, note };

  function confirm() {
    // Saving goes ahead with or without the prompt. After the last product or an edit the key
    // stays the same, so this form stays mounted and hasPrompted keeps a second press from
    // prompting again.
    if (reason?.autoInjection && !hasPrompted) {
      setHasPrompted(true);
      // The screen named here follows the same condition as isDone in save: the review after the
      // last product or an edit, otherwise this screen again for the next product.
      showBackupPrompt(item.productId, isLast || isEditing ? 'ProductsReviewScreen' : 'TellUsMoreScreen');
    }
    onSave(withAnswer(item, answer));
  }

  // Used only outside editing, where the last of three products shows "Continue" and the first two
  // show "Next".
  const nextTitle = isLast ? 'Continue' : 'Next';
  const footer = (
    <>
      <Button
        variant="primary"
        title={isEditing ? 'Confirm Changes' : nextTitle}
        testID={generateTestId('next-button')}
        disabled={!isComplete(answer)}
        onPress={confirm}
      />
      {!isEditing && (
        <Button
          variant="secondary"
          negative
          title="Skip This Product"
          testID={generateTestId('skip-button')}
          onPress={() => onSave(skipped(item, answer))}
        />
      )}
    </>
  );

  return (
    <ScrollViewWithFooter
      scrollViewRef={scrollView}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="interactive"
      automaticallyAdjustKeyboardInsets
      contentContainerStyle={styles.body}
      footer={footer}
      footerStyle={stepStyles.footer}
    >
      <ReturnProductHeaderSection product={item} />
      <ClaimReasonList reasons={item.reasons ?? []} selectedReason={reason} onReasonSelected={setReason} />
      {reason?.pictureRequired && (
        <ProductMediaUploader
          images={photos}
          onImagesChange={setPhotos}
          scrollToUploadImage={() => scrollView.current?.scrollTo({ y: UPLOAD_BOX_OFFSET })}
        />
      )}
      <AdditionalNotes
        comment={note}
        onCommentChange={setNote}
        scrollViewRef={scrollView}
        onFocus={() => setTimeout(() => scrollView.current?.scrollToEnd(), KEYBOARD_DELAY_MS)}
      />
    </ScrollViewWithFooter>
  );
}

const styles = StyleSheet.create({
  // Room for the note above the keyboard.
  body: { paddingBottom: 180 },
});
