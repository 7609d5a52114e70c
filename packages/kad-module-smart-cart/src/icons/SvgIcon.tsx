/*
 * Turns a string into an icon component through one shared map and draws it with the remaining
 * props.
 */
import type { IconProps } from 'kad-ui-library/artwork';
import type { ComponentType } from 'react';
import { FilePdfIcon, NewChatIcon, RightChevronIcon, ThumbIcon, ViewChatHistoryIcon } from './chat';
import * as labels from './labels';

/**
 * The keys are export names, so renaming an icon changes the string callers must pass.
 */
const icons = new Map<string, ComponentType<IconProps>>(
  Object.entries({ ...labels, FilePdfIcon, NewChatIcon, RightChevronIcon, ThumbIcon, ViewChatHistoryIcon }),
);

/** An icon by its name; nothing for an unknown one. */
export function SvgIcon({ icon = '', ...look }: IconProps & { icon?: string }) {
  const Icon = icons.get(icon);
  return Icon ? <Icon {...look} /> : null;
}
