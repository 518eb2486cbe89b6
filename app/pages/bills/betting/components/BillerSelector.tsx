/*
 * Draws a pressable row with the chosen site's logo and name, or a placeholder while no site is
 * chosen, and hands the press to its parent. It keeps no state: the site and the error come in as
 * props. A site whose `status` is not 1 stays visible, but its name takes the disabled colour. An
 * error shows twice, as the colour of the bottom border and as a text below the row.
 */
import { AdaptStyleSheet, mediumFont, pxToDp, regularFont } from 'app/utils'
import { ErrorText, IconFont, Text, useTheme } from 'design-kit'
import { TouchableOpacity, View } from 'react-native'
import type { BettingBiller } from '../service'
import { SiteLogo } from './SiteLogo'

interface BillerSelectorProps {
  selectedBiller: BettingBiller | null
  onPress: () => void
  /**
   * An empty text means no error, just like a missing one.
   */
  error?: string
  placeholder?: string
}

/** The selected betting site. A press opens the list of all sites. */
export function BillerSelector({ selectedBiller, onPress, error, placeholder = 'Select Biller' }: BillerSelectorProps) {
  const { colors } = useTheme()
  // Without an address no `SiteLogo` is drawn, and the name starts at the left edge.
  const logo = selectedBiller?.institutionLogo
  return (
    <View>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.6}
        onPress={onPress}
        style={[styles.row, { borderBottomColor: error ? colors.colorError : colors.colorSeparateLine }]}
      >
        {selectedBiller ? (
          <>
            {!!logo && <SiteLogo uri={logo} size={32} />}
            <Text
              color={selectedBiller.status === 1 ? 'colorTextMain' : 'colorTextDisable'}
              numberOfLines={1}
              adjustsFontSizeToFit
              minimumFontScale={0.75}
              style={styles.name}
            >
              {selectedBiller.billerName}
            </Text>
          </>
        ) : (
          <Text color="colorTextAssist" style={styles.placeholder}>
            {placeholder}
          </Text>
        )}
        <IconFont name="ArrowRight" size={pxToDp(20)} color={colors.colorTextAssist} />
      </TouchableOpacity>
      {!!error && <ErrorText style={styles.error}>{error}</ErrorText>}
    </View>
  )
}

const styles = AdaptStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: pxToDp(10), height: 52, borderBottomWidth: 1 },
  name: { ...mediumFont(16), flex: 1 },
  placeholder: { ...regularFont(16), flex: 1 },
  error: { marginTop: 4 },
})
