/*
 * Draws a grid of banks in which a press on a tile opens that bank's page of steps. One hook loads
 * the list, the grid turns the state of that load into a spinner, a retry, a notice or rows of
 * tiles, and the exported sheet puts the grid into one of two cards. The load may come from the
 * page above, and then the sheet's own load stays disabled.
 */
import { Card, LoadFailed } from 'app/components'
import { useLoad } from 'app/request'
import { AdaptStyleSheet, boldFont, isFastClick, mediumFont } from 'app/utils'
import { Box, Flex, px, Text, useTheme } from 'design-kit'
import { ActivityIndicator, Image, StyleSheet } from 'react-native'
import { Touch } from '../../creditUse/components/cards'
import { loadStatementBanks, type StatementBank } from '../../form/uploads/BankListDialog'
import { DecoratedHeader } from '../../shared/components'
import { BANKS_IN_A_ROW, canOpenBankStepsPage, chunkBanks, openBankStepsPage } from './banks'
import { useGuidePalette } from './palette'

// UNCONFIRMED(operations): the texts of this file.

function BankTile({ bank: { name, icon } }: { bank: StatementBank }) {
  const palette = useGuidePalette()
  // A true `isFastClick()` ends the expression here, so the second tap of a quick double tap does
  // not open the page again.
  const open = () => isFastClick() || openBankStepsPage(name)
  // A bank without a steps page still gets its tile, but with no press handler.
  return (
    <Touch
      onPress={canOpenBankStepsPage(name) ? open : undefined}
      style={[styles.tile, { backgroundColor: palette.bankTileBg }]}
    >
      <Box borderColor="colorSeparateLine" style={styles.frame}>
        {icon ? (
          <Image source={{ uri: icon }} style={styles.logo} />
        ) : (
          <Box style={[styles.noLogo, { backgroundColor: palette.iconCellBg }]} />
        )}
      </Box>
      <Text numberOfLines={2} style={[styles.name, { color: palette.textMain }]}>
        {name}
      </Text>
    </Touch>
  )
}

/**
 * `enabled` lets a component call this hook on each render, as React requires, and still not load.
 */
export const useStatementBanks = (enabled = true) => useLoad(loadStatementBanks, { enabled })

type BanksLoad = ReturnType<typeof useStatementBanks>

function Banks({ load: { data, isLoading, hasFailed, reload } }: { load: BanksLoad }) {
  const { colors } = useTheme()
  const palette = useGuidePalette()
  // Loading and failure are ruled out before the list is looked at. In another order, a list that
  // has yet to arrive would show as "No banks are listed".
  if (isLoading) return <ActivityIndicator color={colors.colorPrimary} style={styles.spacious} />
  if (hasFailed) return <LoadFailed onRetry={reload} style={styles.spacious} />
  if (!data?.banks.length) {
    return (
      <Text variant="fontT3" textAlign="center" style={[styles.spacious, { color: palette.textSub }]}>
        No banks are listed at the moment
      </Text>
    )
  }
  // A short last row is filled up with empty cells. With 4 banks the second row holds one tile and
  // two empty boxes, so that tile keeps a third of the width instead of stretching over the whole
  // row.
  return (
    <Box gap="spacingX4">
      {chunkBanks(data.banks).map(row => (
        <Flex key={row.map(({ name }) => name).join()} alignItems="stretch" gap="spacingX4">
          {Array.from({ length: BANKS_IN_A_ROW }, (_, place) => ({ place, bank: row[place] })).map(
            ({ place, bank }) => (
              <Box key={place} flex={1}>
                {bank && <BankTile bank={bank} />}
              </Box>
            ),
          )}
        </Flex>
      ))}
    </Box>
  )
}

interface Props {
  variant?: 'boostLanding'
  /** For a page that has already loaded them. */
  banks?: BanksLoad
}

/** The banks whose statements are accepted. Each opens the steps to get a statement. */
export function FinancialProofBankSheet({ variant, banks }: Props) {
  // Hooks can't be called conditionally, so this one runs even when the page has passed its own
  // load, just disabled.
  const ownBanks = useStatementBanks(!banks)
  const list = <Banks load={banks ?? ownBanks} />
  const palette = useGuidePalette()
  if (variant === 'boostLanding') {
    // The card gives up its padding so that the header can span its full width. The inner box then
    // pads the grid.
    return (
      <Card padding="spacingNull" marginTop="spacingX6" overflow="hidden">
        <DecoratedHeader title="How to get your statement" textStyle={[styles.tab, { color: palette.textMain }]} />
        <Box padding="spacingX8">{list}</Box>
      </Card>
    )
  }
  return (
    <Card style={{ backgroundColor: palette.cardBg }}>
      <Text style={[styles.question, { color: palette.textMain }]}>
        Which bank does your business use? See how to get its statement.
      </Text>
      {list}
    </Card>
  )
}

/**
 * Two lines of 15.6 make 31.2, so the minimum height of 32 gives a one-line name the same room as
 * a two-line one.
 */
const styles = AdaptStyleSheet.create({
  question: { ...boldFont(15), lineHeight: 21, marginBottom: 16 },
  tab: { ...mediumFont(13), lineHeight: 28, textAlign: 'center' },
  spacious: { paddingTop: 32, paddingBottom: 32 },
  tile: { alignItems: 'center', paddingHorizontal: 4, paddingTop: 16, paddingBottom: 4, borderRadius: px(10) },
  frame: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: px(20),
  },
  logo: { width: 38, height: 38, borderRadius: px(19) },
  noLogo: { width: 32, height: 32, borderRadius: px(16) },
  name: { minHeight: px(32), marginTop: 8, fontSize: 10, lineHeight: 15.6, textAlign: 'center' },
})
