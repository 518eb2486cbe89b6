/*
 * Lays out the month's categories as tiles in two columns and shows the transactions of the
 * selected one below. A tap stores the tile's businessFlag; the selection is then worked out from
 * it and the current data in each render, and passed to BreakdownView, which loads the rows.
 */
import { GridView } from 'app/components'
import { AdaptStyleSheet, numberFont, pxToDp } from 'app/utils'
import { Text, useTheme } from 'design-kit'
import { useEffect, useState } from 'react'
import { Pressable, View } from 'react-native'
import { LogoPicture } from '../../components/LogoPicture'
import { logClick, logView } from '../actions'
import { TabType } from '../constants'
import { formatNaira } from '../model'
import type { CategoryOverviewDTO } from '../service'
import { BreakdownView } from './BreakdownView'

interface CommonBannerViewProps {
  data: CategoryOverviewDTO[]
  tabType?: TabType
  selectMonth?: string
}

/** The month's categories, and the first transactions of the selected one. */
export function CommonBannerView({ data, tabType = TabType.INCOME, selectMonth = '202601' }: CommonBannerViewProps) {
  // In dark mode iconDarkModeUrl replaces icon, but only if both are set.
  const { colors, theme } = useTheme()
  useEffect(() => logView(), [])

  // The selection is kept when the month changes. If the new month does not have that category, its first one is
  // selected.
  const [choice, setChoice] = useState(data[0]?.businessFlag)
  // The fallback is not written back to choice. With choice "B", a month that has only "A" and "C"
  // selects "A", and a later month with "B" selects "B" again. Without categories this is
  // undefined.
  const chosen = (data.find(({ businessFlag }) => businessFlag === choice) ?? data[0])?.businessFlag

  const choose = (businessFlag: string | undefined) => {
    setChoice(businessFlag)
    logClick('monthly_overview_click_expense_category', { category: businessFlag })
  }

  return (
    <View>
      <GridView
        numColumns={2}
        data={data}
        itemSpacing={{ horizontal: pxToDp(8), vertical: pxToDp(8) }}
        renderItem={({ businessFlag, title, amount, icon, iconDarkModeUrl }) => {
          // Without the first check, tiles that lack a businessFlag would look selected whenever
          // chosen is undefined, because undefined equals undefined.
          const isChosen = !!chosen && businessFlag === chosen
          return (
            <Pressable
              accessibilityRole="button"
              accessibilityState={{ selected: isChosen }}
              onPress={() => choose(businessFlag)}
              style={({ pressed }) => [
                styles.tile,
                { backgroundColor: isChosen ? colors.colorPrimarySecondary : colors.colorBackgroundGray },
                pressed && styles.pressed,
              ]}
            >
              <View style={styles.caption}>
                <LogoPicture url={icon && ((theme === 'dark' && iconDarkModeUrl) || icon)} size={20} />
                <Text color="colorTextNormal" numberOfLines={1} style={styles.title}>
                  {title}
                </Text>
              </View>
              <Text color="colorTextMain" numberOfLines={1} adjustsFontSizeToFit style={styles.amount}>
                {formatNaira(amount)}
              </Text>
            </Pressable>
          )
        }}
      />
      <BreakdownView businessFlag={chosen} tabType={tabType} selectDate={selectMonth} />
    </View>
  )
}

/**
 * The caption's title takes the width that the logo leaves and is cut to one line, whereas the
 * amount shrinks to stay readable in full.
 */
const styles = AdaptStyleSheet.create({
  tile: { width: '100%', padding: 12, borderRadius: pxToDp(12) },
  pressed: { opacity: 0.75 },
  caption: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, marginLeft: 6, fontSize: 12, lineHeight: 16 },
  amount: { ...numberFont(16), marginTop: 6, lineHeight: 22 },
})
