/*
 * Shows a titled sheet with a list of text options, of which one press picks one. The option text
 * serves as React key, title and returned value alike, so the options must be distinct. The sheet
 * holds no selection of its own: the caller passes it in and hears of a change through onPress.
 */
import { generateTestId } from 'kad-engine';
import { CustomText } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { ReturnAndCreditItem } from './ReturnAndCreditItem';
import { ReturnSheet } from './ReturnSheet';
import { text } from './textStyles';

export const REFUND_EXPLANATION =
  'Refund will be actioned once the return items have been collected and passed inspection.';

interface ResolutionOptionsModalProps<Option> {
  title: string;
  isVisible: boolean;
  onClose: () => void;
  description?: string;
  subTitle?: string;
  options: Option[];
  onPress: (option: Option) => void;
  /**
   * Called for each option while rendering; without it the rows have no icon, and so no tick
   * either.
   */
  iconOf?: (option: Option) => ReactNode;
  /** Marked with a tick. */
  selectedOption?: string;
}

/**
 * Leaving selectedOption undefined gives the rows no selected state at all, instead of marking
 * each one as not selected.
 */
export function ResolutionOptionsModal<Option extends string>(props: ResolutionOptionsModalProps<Option>) {
  const { title, isVisible, onClose, description, subTitle, options, onPress, iconOf, selectedOption } = props;
  return (
    <ReturnSheet title={title} isVisible={isVisible} onClose={onClose}>
      {!!description && <CustomText value={description} style={text.quiet} />}
      {!!subTitle && <CustomText value={subTitle} style={text.bold} />}
      {options.map((option) => (
        <ReturnAndCreditItem
          key={option}
          variant="solid"
          isOption
          noSpace
          title={option}
          icon={iconOf?.(option)}
          isSelected={selectedOption === undefined ? undefined : option === selectedOption}
          testID={generateTestId('resolution-option')}
          onPress={() => {
            // The caller gets the choice before the sheet is asked to close, so onClose can rely
            // on the choice having been reported.
            onPress(option);
            onClose();
          }}
        />
      ))}
    </ReturnSheet>
  );
}
