/*
 * Names the provider of the savings service and, with `showFund`, that of the mutual funds.
 * Built-in names show until the stored or requested ones arrive, and in place of a name that comes
 * back empty. Names are kept in storage and reused for six hours before they are requested again.
 */
import { readJson, readText, writeJson, writeText } from 'app/platform/storage'
import { ageOf, HOUR } from 'app/utils'
import { Box, px, Text } from 'design-kit'
import { useEffect, useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { getWealthMainbodyInfo, type ProviderNames } from './service'

const NAMES_KEY = 'wealth_mainbody_data'
const TIME_KEY = 'wealth_mainbody_time'
const FRESH_FOR = 6 * HOUR

async function readProviderNames() {
  const isFresh = ageOf(Number(await readText(TIME_KEY))) < FRESH_FOR
  const kept = isFresh && (await readJson<ProviderNames>(NAMES_KEY))
  if (kept) return kept
  const { data } = await getWealthMainbodyInfo({ entry: 'wealth_tab' })
  // The time is stamped only once the names are stored; if it came first, a failed write could
  // make older names pass as fresh.
  if (data && (await writeJson(NAMES_KEY, data))) await writeText(TIME_KEY, String(Date.now()))
  return data
}

/** The foot of a savings page: who is licensed to provide the service. */
export function License({ style, showFund }: { style?: StyleProp<ViewStyle>; showFund?: boolean }) {
  const [names, setNames] = useState<ProviderNames>()
  useEffect(() => {
    // A failure is swallowed: `names` stays undefined and the built-in names remain on screen.
    readProviderNames().then(setNames, () => {})
  }, [])
  return (
    <Box width="100%" alignItems="center" paddingVertical="spacingX8" style={style}>
      <Line words="Savings services are provided by" name={names?.savingMainbody || 'Velto VOD'} />
      {showFund && <Line words="Mutual Funds services are provided by" name={names?.fundMainbody || 'OAML'} />}
    </Box>
  )
}

const Line = ({ words, name }: { words: string; name: string }) => (
  <Text variant="fontT1" color="colorTextAssist" textAlign="center" lineHeight={px(16)}>
    {words}{' '}
    <Text color="colorTextMain" fontWeight="700">
      {name}
    </Text>
  </Text>
)
