/*
 * Draws a tick with the sentence that it accepts, including a link to the terms. The fixed wording
 * is built from the general box and the styled link, which can also be combined into other
 * sentences. Whether the box is ticked is not stored here: `checked` comes from the caller, and
 * changes go back through `onChange`.
 */
import { TERMS_CONDITIONS } from 'app/constants'
import { px, Text, useTheme } from 'design-kit'
import type { ComponentProps, ReactNode } from 'react'
import { Agreement } from '../agreement/Agreement'
import { CheckBox } from '../agreement/CheckBox'

export interface Tick {
  checked?: boolean
  onChange: (checked: boolean) => void
}

/** A tick, and the sentence that it accepts: words and `TermsLink`s. */
export const TermsBox = ({ children, ...tick }: Tick & { children: ReactNode }) => (
  <CheckBox {...tick}>
    <Text variant="fontT2" color="colorTextNormal" lineHeight={px(16)} marginLeft="spacingX1">
      {children}
    </Text>
  </CheckBox>
)

export const TILLORA_TERMS = '/h5/conditions/ng/tillora?showTitle=true'

interface TermsLineProps extends Tick {
  link: string
  /** The service that the terms are for. */
  service: string
}

export const TermsLine = ({ link, service, ...tick }: TermsLineProps) => (
  <TermsBox {...tick}>
    I have read and agree to the
    <TermsLink link={link} linkDescribe={TERMS_CONDITIONS} />
    for {service}.
  </TermsBox>
)

/**
 * The caller's `style` comes last in the list, so it can override the small font, the link colour
 * and the missing underline.
 */
export function TermsLink({ style, ...link }: ComponentProps<typeof Agreement>) {
  const { colors } = useTheme()
  const look = { fontSize: px(12), color: colors.colorLink, textDecorationColor: colors.colorLink }
  return <Agreement {...link} style={[look, { textDecorationLine: 'none' }, style]} />
}
