// No screen uses this yet.

import { CustomText } from 'kad-ui-library';
import { StyledScreenContainer } from '../../ui/StyledScreenContainer';

/** A placeholder without a route; customers see `BasketScreen`. */
export function Cart() {
  return (
    <StyledScreenContainer alignItems="center">
      <CustomText value="Cart Screen" />
    </StyledScreenContainer>
  );
}
