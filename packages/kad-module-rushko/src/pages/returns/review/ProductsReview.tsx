import type { ScreenProps } from 'kad-engine';
import { Button, CustomText, ScrollViewWithFooter } from 'kad-ui-library';
import { StyleSheet } from 'react-native';
import { EligibilityTypeCard } from '../ui/EligibilityTypeCard';
import { GroupBadge } from '../ui/GroupBadge';
import { StepFrame, stepStyles } from '../ui/StepFrame';
import { text } from '../ui/textStyles';
import { useProductsReview } from './useProductsReview';

export function ProductsReview({ route }: ScreenProps<'kad-module-rushko-ProductsReviewScreen'>) {
  const { groups, rowActions, addMore, goBack, goOn } = useProductsReview(route.params);
  const isEmpty = groups.length === 0;
  const footer = (
    <>
      <Button variant="primary" title="Continue" testID="continue-button" disabled={isEmpty} onPress={goOn} />
      <Button
        variant="secondary"
        negative
        title="Add More Products"
        testID="add-more-products-button"
        onPress={addMore}
      />
    </>
  );
  return (
    <StepFrame header={{ heading: 'Product Review', onBack: goBack }}>
      <CustomText
        value="To help us process your request, confirm your product quantity and reason"
        testID="review-instructions"
        style={[text.regular, styles.instructions]}
      />
      <ScrollViewWithFooter contentContainerStyle={stepStyles.cards} footer={footer} footerStyle={stepStyles.footer}>
        {isEmpty && (
          <CustomText
            value="You have not selected any products"
            testID="no-products-message"
            style={[text.heading, styles.empty]}
          />
        )}
        {groups.map(({ name, products }) => (
          <EligibilityTypeCard
            {...rowActions}
            key={name}
            testID={`${name.toLowerCase()}-eligibility-card`}
            eligibilityTypeIcon={<GroupBadge name={name} />}
            orderItems={products}
          />
        ))}
      </ScrollViewWithFooter>
    </StepFrame>
  );
}

const styles = StyleSheet.create({
  instructions: { paddingHorizontal: 16, paddingTop: 4, paddingBottom: 12 },
  empty: { marginVertical: 'auto', textAlign: 'center' },
});
