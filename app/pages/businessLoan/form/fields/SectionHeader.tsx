/*
 * Renders a section title whose bottom margin is `spacingX6` unless the caller passes another.
 */
import { FormSectionTitle, type FormSectionTitleProps } from './FormSectionTitle'

/** A heading above a card. */
export function SectionHeader({ marginBottom = 'spacingX6', ...props }: FormSectionTitleProps) {
  return <FormSectionTitle {...props} marginBottom={marginBottom} />
}

SectionHeader.displayName = 'SectionHeader'
