import { DocumentPage, type ScreenProps, safeNavigate, safePush } from 'kad-engine';
import { FAQTalkToUs } from '../contact/FAQTalkToUs';
import { helpStyles } from './helpStyles';
import { renderRules } from './renderRules';

const FAILURE = "Sorry, we couldn't fetch FAQ content";

export function HelpAndSupport() {
  return (
    <DocumentPage
      documentId="help-and-support"
      failureMessage={FAILURE}
      rules={renderRules(safeNavigate)}
      styles={helpStyles}
    />
  );
}

/** A category with its questions, or an answer. */
export function FAQCategories({ route }: ScreenProps<'module-profile-FAQCategories'>) {
  const { categoryPath, screenType, content } = route.params;
  return (
    <DocumentPage
      documentId={categoryPath}
      failureMessage={FAILURE}
      rules={renderRules(safePush, true, content)}
      styles={helpStyles}
      paddingTop={25}
      afterText={screenType !== 'category' && <FAQTalkToUs />}
    />
  );
}
