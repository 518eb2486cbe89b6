import { LoadWithDefaultImage } from 'app/components'
import { px, useTheme } from 'design-kit'
import { View } from 'react-native'
import type { Bank } from '../service'

/** A bank's logo in a disc, which is grey if there is no logo. `size` is in design units. */
export function BankLogo({ bank: { bankPic }, size }: { bank: Bank; size: number }) {
  const { colors } = useTheme()
  const disc = (units: number) => ({ width: px(units), height: px(units), borderRadius: px(units / 2) })
  return (
    <View
      style={[
        disc(size),
        {
          alignItems: 'center',
          justifyContent: 'center',
          backgroundColor: colors.colorSeparateLine,
          overflow: 'hidden',
        },
      ]}
    >
      <LoadWithDefaultImage key={bankPic} source={{ uri: bankPic }} style={disc(size - 2)} />
    </View>
  )
}
