import { Agreement } from 'app/components'
import { px, Text, useTheme } from 'design-kit'
import { FUND_TERMS } from '../constants'

/** The sentence beside the tick. A payout that opens a Tillora account names its terms too. */
export function FundTerms({ withTillora }: { withTillora?: boolean }) {
  const { colors } = useTheme()
  const style = { fontSize: px(12), color: colors.colorLink, textDecorationLine: 'none' } as const
  return (
    <Text variant="fontT2" color="colorTextNormal" lineHeight={px(16)} marginLeft="spacingX1">
      I have read and agreed to
      <Agreement link={FUND_TERMS} linkDescribe=" Terms and Conditions for Mutual Funds Service " style={style} />
      {withTillora && (
        <>
          and
          <Agreement
            link="/h5/conditions/ng/tillora?showTitle=true"
            linkDescribe=" Terms and Conditions for Tillora "
            style={style}
          />
        </>
      )}
    </Text>
  )
}
