import { Agreement, CheckBox } from 'app/components'
import { px, Text, useTheme } from 'design-kit'

export function Terms({ checked, onChange }: { checked: boolean; onChange: (checked: boolean) => void }) {
  const { colors } = useTheme()
  return (
    <CheckBox checked={checked} onChange={onChange}>
      <Text color="colorTextNormal" fontSize={px(11)} lineHeight={px(16)} marginLeft="spacingX1">
        {'I accept the '}
        <Agreement
          linkDescribe="Terms and Conditions for Wisegain Service"
          link="/#/protocol/partner/agreement?version=Terms-and-Conditions-for-Wisegain-Service&title=Wisegain%20Service&ignoreRouter"
          style={{ fontSize: px(11), color: colors.colorLink }}
        />
      </Text>
    </CheckBox>
  )
}
