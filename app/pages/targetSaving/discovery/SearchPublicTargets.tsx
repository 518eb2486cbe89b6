/*
 * Searches public targets by the text in the box and lists the matches as cards. Each non-empty
 * text becomes the key of the search, whose rows are copied into `results`, and the list draws
 * that copy. If the list is empty, the page shows nothing, a retry or an offer to create a target,
 * depending on the text and the search. The limits for creating a target load separately and do
 * not hold up the search.
 */
import { NoTargetsPicture } from 'app/assets/targetSaving/pictures'
import type { Navigation } from 'app/bridge'
import { useScreenView } from 'app/bridge/analytics'
import { EmptyPage, LoadFailed } from 'app/components'
import { SavingsPage } from 'app/components/savings'
import { dataOf, useLoad } from 'app/request'
import { keepAsker } from 'app/utils/interaction/byItself'
import { Box, Button, FlashList, px, useTheme } from 'design-kit'
import { useState } from 'react'
import { Keyboard } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { TargetTypeSheet } from '../components/TargetTypeSheet'
import { loadTargetConfig } from '../config'
import { getCustomerConfig, queryPublicTargetSaving } from '../service'
import type { PublicTargetSummary } from '../types'
import { PublicTargetCard } from './PublicTargetCard'
import { QueryWithText } from './QueryWithText'

/**
 * Prefers the config from `loadTargetConfig` and asks the back-end only if that rejects or gives
 * nothing. The `catch` turns a rejection into undefined, so both cases reach the same fallback.
 * `keepAsker` wraps the request before the first wait.
 */
async function readLimits() {
  const query = keepAsker(getCustomerConfig)
  return (await loadTargetConfig().catch(() => undefined)) ?? dataOf(await query())
}

/** Public targets by name, as the member types. Without a match it offers a target of the member's own. */
export default function SearchPublicTargets({ navigation }: { navigation: Navigation }) {
  const { theme } = useTheme()
  const { bottom } = useSafeAreaInsets()
  // Tells whether the box holds text now, whereas `targetName` keeps the last text that was not
  // empty.
  const [hasText, setHasText] = useState(false)
  const [targetName, setTargetName] = useState('')
  // They stay through a search that fails, and when the box is emptied.
  const [results, setResults] = useState<PublicTargetSummary[]>([])
  const [isChoosingType, setIsChoosingType] = useState(false)
  const limits = useLoad(readLimits)
  // Off until the first letter, so opening the page sends no search.
  const search = useLoad(async () => (await queryPublicTargetSaving({ targetName })).data ?? [], {
    key: targetName,
    enabled: !!targetName,
    delay: 200,
    keepsFresh: true,
    onData: setResults,
  })

  useScreenView('SearchTargets_View', 'evetType')

  // After "rent" is cleared, `hasText` is false but `targetName` is still "rent", so emptying the
  // box starts no search.
  const type = (text: string) => {
    setHasText(!!text)
    if (text) setTargetName(text)
  }
  // Closes the keyboard first, as the box may still have the focus when the sheet opens.
  const create = () => {
    Keyboard.dismiss()
    setIsChoosingType(true)
  }

  // Without an answer `search.data` is undefined and nothing is drawn; an empty array is truthy,
  // so an answer without rows brings up the offer.
  const noMatch = search.data && (
    <EmptyPage
      containerStype={{ paddingTop: px(64) }}
      headerImage={
        <Box opacity={theme === 'dark' ? 0.4 : 1}>
          <NoTargetsPicture size={px(100)} />
        </Box>
      }
      remark="Oops, no matched target. Tap the button below to begin your personalized savings journey!"
    >
      <Button
        type="secondary"
        title="Create Target"
        marginTop="spacingX10"
        style={{ alignSelf: 'center' }}
        onPress={create}
      />
    </EmptyPage>
  )

  // The empty view appears only if `results` has no rows, so a failed search shows its retry only
  // when there are no earlier rows to keep. The sheet can open before the limits arrive and then
  // gets an empty object.
  return (
    <SavingsPage isWhite isNotUseScroll navigation={navigation} title="Search">
      <QueryWithText placeholder="Search" handleChange={type} />
      <FlashList
        data={results}
        keyExtractor={({ publicTsId = '' }) => publicTsId}
        renderItem={({ item }) => <PublicTargetCard item={item} navigation={navigation} />}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: bottom + px(12) }}
        ListEmptyComponent={!hasText ? null : search.hasFailed ? <LoadFailed onRetry={search.reload} /> : noMatch}
      />
      <TargetTypeSheet visible={isChoosingType} onClose={() => setIsChoosingType(false)} params={limits.data ?? {}} />
    </SavingsPage>
  )
}
