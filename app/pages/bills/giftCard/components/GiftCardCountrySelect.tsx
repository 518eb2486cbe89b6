/*
 * Shows the chosen country with its flag and tips, and offers the others in a popup sheet. Whether
 * the sheet is open is the only state here; the list and the selection belong to the parent. A
 * press in the sheet reports the country and closes it, and the new choice then arrives through
 * selectCountry.
 */
import { AdaptStyleSheet } from 'app/utils'
import { IconFont, Popup, px, Text, Toast } from 'design-kit'
import { useState } from 'react'
import { ScrollView, type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native'
import { BillerLogo } from '../../components/BillerLogo'
import { SheetHeader } from '../../components/SheetHeader'
import { light } from '../../look'
import type { GiftCardCountryData } from '../model'

interface GiftCardCountrySelectProps {
  style?: StyleProp<ViewStyle>
  /**
   * The country code serves as the key of each row in the sheet, so codes should be present and
   * unique.
   */
  data: GiftCardCountryData[]
  selectCountry?: GiftCardCountryData
  onPressSelect?: () => void
  onPressCountry: (country: GiftCardCountryData) => void
}

export function GiftCardCountrySelect(props: GiftCardCountrySelectProps) {
  const { style, data, selectCountry, onPressSelect, onPressCountry } = props
  const [isOpen, setIsOpen] = useState(false)
  const close = () => setIsOpen(false)

  // The press is reported first, so the parent hears of it even when the list is empty. In that
  // case a toast takes the place of a sheet with no rows.
  function open() {
    onPressSelect?.()
    if (data.length === 0) Toast.middle({ content: 'No country available' })
    else setIsOpen(true)
  }

  return (
    <View style={style}>
      <Text variant="fontT3_M" color="colorTextMain">
        Select Country
      </Text>
      <TouchableOpacity accessibilityRole="button" onPress={open} style={[styles.row, styles.divided]}>
        <BillerLogo uri={selectCountry?.nationalFlag} size={24} />
        <IconFont name="ArrowFill" size={px(12)} color={light.colorTextAssist} />
        <Text variant="fontT3" color="colorTextMain" numberOfLines={1} style={styles.name}>
          {selectCountry?.countryName || 'Please select country'}
        </Text>
      </TouchableOpacity>
      {!!selectCountry?.tips && (
        <Text variant="fontT2" color="colorTextAssist" marginTop="spacingX4">
          {selectCountry.tips}
        </Text>
      )}
      <Popup visible={isOpen} onClose={close} header={<SheetHeader title="Select Country" onClose={close} />}>
        <ScrollView style={styles.list}>
          {data.map((country, place) => (
            <TouchableOpacity
              key={country.countryCode}
              accessibilityRole="button"
              onPress={() => {
                // Also called when the pressed country is the selected one already; telling the
                // two cases apart is left to the parent. The sheet closes right after, without
                // waiting for anything the parent starts.
                onPressCountry(country)
                close()
              }}
              style={[styles.row, place < data.length - 1 && styles.divided]}
            >
              <BillerLogo uri={country.nationalFlag} size={32} />
              <Text variant="fontT3" color="colorTextMain" numberOfLines={1} style={styles.name}>
                {country.countryName}
              </Text>
            </TouchableOpacity>
          ))}
        </ScrollView>
      </Popup>
    </View>
  )
}

/**
 * Without growth, the list is as high as its rows up to the maximum, and scrolls beyond that. The
 * last row of the sheet goes without a divider: of three countries, those at places 0 and 1 have
 * one.
 */
const styles = AdaptStyleSheet.create({
  row: { height: 52, flexDirection: 'row', alignItems: 'center', gap: px(6) },
  divided: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: light.colorSeparateLine },
  name: { flex: 1, marginLeft: 6 },
  list: { flexGrow: 0, maxHeight: px(400), marginBottom: 12, paddingHorizontal: 16 },
})
