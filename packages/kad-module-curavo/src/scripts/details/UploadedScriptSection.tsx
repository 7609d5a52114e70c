import type { ScriptDetailsRecord } from 'kad-contracts/pharmacy';
import { BannerCard, CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { SubmittedDocumentsViewer } from '../../documents/SubmittedDocumentsViewer';
import { resolveSubmittedDocuments } from '../../documents/submittedDocuments';
import { EScriptIcon } from '../../icons/EScriptIcon';
import { InStoreScriptIcon } from '../../icons/scriptIcons';
import { sectionStyles } from '../../ui/sectionStyles';
import { getUploadedScriptType } from './rules';
import { Section } from './Section';

const { colors } = theme;

/** How the script reached the pharmacy, and whether generics are allowed. */
export function UploadedScriptSection({ script }: { script: ScriptDetailsRecord }) {
  return (
    <Section title="Uploaded Script" testID="script-section">
      <Submission script={script} />
      <BannerCard
        testID="script-section-allow-generics"
        backgroundColor={colors.white}
        paddingHorizontal={0}
        paddingVertical={0}
        primaryText="Allow generics"
        primaryTextStyle={sectionStyles.heading}
        secondaryText="Allow your pharmacist to choose the best available alternative for you, prioritising price, benefits, and your needs."
        secondaryTextStyle={styles.explanation}
        rightSlot={<CustomText value={script.allowGenerics ? 'Yes' : 'No'} style={styles.answer} />}
      />
    </Section>
  );
}

function Submission({ script: { attachments, eScriptReference } }: { script: ScriptDetailsRecord }) {
  switch (getUploadedScriptType(attachments, eScriptReference)) {
    case 'e-script':
      return (
        <BannerCard
          testID="script-section-e-script"
          leftSlot={<EScriptIcon />}
          primaryText="E-script reference number"
          primaryTextStyle={sectionStyles.referenceLabel}
          secondaryText={eScriptReference ?? undefined}
          secondaryTextStyle={sectionStyles.reference}
        />
      );
    case 'in-store':
      return (
        <BannerCard
          testID="script-section-in-store-submission"
          leftSlot={<InStoreScriptIcon />}
          primaryText="Submitted in-store"
          primaryTextStyle={sectionStyles.reference}
        />
      );
    case 'document-upload':
      return (
        <View testID="script-section-uploaded-documents" style={sectionStyles.panel}>
          <SubmittedDocumentsViewer documents={resolveSubmittedDocuments(attachments)} showShareCta />
        </View>
      );
  }
}

const styles = StyleSheet.create({
  explanation: { fontFamily: Fonts.OpenSansRegular400, fontSize: 11, color: colors.greyLighter },
  answer: { paddingLeft: 28, fontFamily: Fonts.OpenSansBold700, fontSize: 14, color: colors.curavoDarkTeal },
});
