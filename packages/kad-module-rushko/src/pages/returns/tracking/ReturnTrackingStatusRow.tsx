/*
 * Draws one row of a return's step list: icon, connecting lines, texts and, on the current step, a
 * button. Colors follow from whether the step is completed, current or failed, and the sheet can
 * override the lines. Pressing the button opens the place that fits the status code and then
 * closes the sheet.
 */
import { generateTestId, safeNavigate } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import {
  isReturnStatusFailed,
  isReturnStatusOnWay,
  isReturnStatusRequest,
  isReturnStatusReturning,
  isReturnStatusTrackable,
  returnStatusButtonText,
} from '../../../customer/returns/status';
import {
  ReturnCardTrackingIcon,
  ReturnCollectionTrackingIcon,
  ReturnFailedIcon,
  ReturnTrackingIcon,
} from '../../../icons/trackingIcons';
import { StepRow } from '../../tracking/sheets/StepRow';
import { DashCircleIcon, GettingReadyIcon, OnOurWayIcon, StatusTickIcon } from '../../tracking/sheets/stepIcons';
import { openReturnsPolicy } from '../openReturnsPolicy';

const { colors } = theme;

export interface ReturnTrackingStatusRowProps {
  returnId?: string;
  orderStatusCode: string;
  statusTitle?: string;
  primaryCopy?: string;
  secondaryCopy?: string;
  hasBeenCompleted?: boolean;
  isActiveStatus?: boolean;
  isFirst?: boolean;
  isLast?: boolean;
  /**
   * Shown just on the last step, where it takes the place of secondaryCopy.
   */
  failedStatusReason?: string;
  /**
   * Keeps failure red off the body text and drops the 'Reason:' prefix. The title of a current
   * failed step stays red all the same.
   */
  isCancelled?: boolean;
  topConnectorColor?: string;
  /**
   * Ignored on the last step, as topConnectorColor is on the first, since no line leads on from
   * there.
   */
  bottomConnectorColor?: string;
  hideButton?: boolean;
  closeModal?: () => void;
}

/** One step of a return. */
export function ReturnTrackingStatusRow(step: ReturnTrackingStatusRowProps) {
  const { orderStatusCode: code, hasBeenCompleted, isActiveStatus, isCancelled } = step;
  // A current step counts as reached even before it is completed.
  const highlighted = !!(hasBeenCompleted || isActiveStatus);
  const isFailure = isReturnStatusFailed(code);
  const plainColor = highlighted ? colors.greyLight : colors.skyDark;
  const textColor = isFailure && !isCancelled ? colors.errorBase : plainColor;
  // The line above is travelled once the step is reached, the one below only once it is completed.
  // A current, uncompleted step thus has teal above and light sky below, unless the sheet
  // overrides them.
  const lineColor = (isTravelled?: boolean) => (isTravelled ? colors.brindleTeal : colors.skyLighter);
  const reason = step.isLast && step.failedStatusReason;

  // Built for each row but passed on only for the current step, and only if the code has a button
  // text and hideButton is not set.
  const action = {
    title: returnStatusButtonText(code),
    onPress: () => {
      openStage(code, step.returnId ?? '');
      step.closeModal?.();
    },
  };

  return (
    <StepRow
      icon={<ReturnTrackingStatusIcon statusCode={code} highlighted={highlighted} />}
      above={{ color: step.isFirst ? undefined : (step.topConnectorColor ?? lineColor(highlighted)) }}
      below={{ color: step.isLast ? undefined : (step.bottomConnectorColor ?? lineColor(hasBeenCompleted)) }}
      isCurrent={isActiveStatus}
      action={isActiveStatus && action.title && !step.hideButton ? action : undefined}
    >
      <CustomText
        value={step.statusTitle}
        fontSize={17}
        fontFamily={Fonts.OpenSansBold700}
        fontColor={isActiveStatus && isFailure ? colors.errorBase : textColor}
      />
      {!!step.primaryCopy && <CustomText value={step.primaryCopy} fontSize={14} fontColor={textColor} />}
      {!reason && !!step.secondaryCopy && (
        <CustomText value={step.secondaryCopy} fontSize={13} fontColor={colors.greyLighter} />
      )}
      {!!reason && (
        <CustomText
          value={isCancelled ? reason : `Reason: ${reason}`}
          fontSize={13}
          fontFamily={Fonts.OpenSansBold700}
          fontColor={colors.greyLighter}
        />
      )}
    </StepRow>
  );
}

/**
 * The first matching check wins, and an unknown code ends at the dashed circle. The failure and
 * fallback icons take no color, so highlighting does not change them.
 */
function ReturnTrackingStatusIcon({ statusCode: code, highlighted }: { statusCode: string; highlighted: boolean }) {
  const color = highlighted ? colors.brindleTeal : colors.greyLightest;
  if (isReturnStatusRequest(code)) return <ReturnCardTrackingIcon color={color} />;
  if (code === 'driver-assigned') return <GettingReadyIcon size={41} color={color} />;
  if (isReturnStatusOnWay(code)) return <OnOurWayIcon size={41} color={color} testID="on-our-way-icon" />;
  if (code === 'return-collected') return <ReturnCollectionTrackingIcon color={color} />;
  if (isReturnStatusReturning(code)) return <ReturnTrackingIcon color={color} />;
  if (code === 'return-complete') return <StatusTickIcon isReached={highlighted} />;
  if (isReturnStatusFailed(code)) return <ReturnFailedIcon />;
  return <DashCircleIcon testID={generateTestId('on-our-way-icon-default')} />;
}

/**
 * A declined return leads to the policy and a trackable one to the driver screen. The remaining
 * codes open the return's details, so a new code works here without a branch of its own.
 */
function openStage(code: string, returnId: string) {
  if (code === 'return-declined') {
    openReturnsPolicy();
  } else if (isReturnStatusTrackable(code)) {
    safeNavigate('kad-module-rushko-ReturnTrackDriverScreen', { returnId });
  } else {
    safeNavigate('kad-module-rushko-ReturnDetail', { returnId });
  }
}
