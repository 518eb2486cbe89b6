import { Agreement, CheckBox } from 'app/components'
import { TERMS_CONDITIONS } from 'app/constants'
import { px, Text, useTheme } from 'design-kit'

interface TermsProps {
  checked: boolean
  onChange: (checked: boolean) => void
  /** Between the two links. */
  joiner?: string
}

export function Terms({ checked, onChange, joiner = 'and' }: TermsProps) {
  const { colors } = useTheme()
  const style = { fontSize: px(11), color: colors.colorLink, textDecorationLine: 'none' } as const
  return (
    <CheckBox checked={checked} onChange={onChange}>
      <Text color="colorTextNormal" fontSize={px(11)} lineHeight={px(16)} marginLeft="spacingX1">
        I Confirm to accept
        <Agreement
          linkDescribe={TERMS_CONDITIONS}
          link="/tillora/agreement?version=saving/lockora-terms-and-conditions&title=Terms%20and%20Conditions"
          style={style}
        />
        {joiner}
        <Agreement
          linkDescribe=" Privacy Policy"
          link="/#/protocol/partner/agreement?version=VOZO-Privacy-Policy&title=Privacy%20Policy"
          style={style}
        />
      </Text>
    </CheckBox>
  )
}
