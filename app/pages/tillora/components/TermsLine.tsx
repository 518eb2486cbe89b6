import { Agreement, CheckBox } from 'app/components'
import { TERMS_CONDITIONS } from 'app/constants'
import { px, Text, useTheme } from 'design-kit'

export const TILLORA_TERMS = '/h5/conditions/ng/tillora?showTitle=true'

interface TermsLineProps {
  checked: boolean
  onChange: (checked: boolean) => void
  link: string
  /** The service that the terms are for. */
  service: string
}

export function TermsLine({ checked, onChange, link, service }: TermsLineProps) {
  const { colors } = useTheme()
  return (
    <CheckBox checked={checked} onChange={onChange}>
      <Text variant="fontT2" color="colorTextNormal" lineHeight={px(16)} marginLeft="spacingX1">
        I have read and agree to the
        <Agreement
          link={link}
          linkDescribe={TERMS_CONDITIONS}
          style={{ fontSize: px(12), color: colors.colorLink, textDecorationLine: 'none' }}
        />
        for {service}.
      </Text>
    </CheckBox>
  )
}
