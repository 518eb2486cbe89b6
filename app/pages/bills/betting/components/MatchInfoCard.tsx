/*
 * Lays out a match in one row, with the home team, the kick-off and the away team, and both logos
 * turned towards the middle. The names may be missing, and a kick-off that cannot be used gives
 * way to a fixed time and date.
 */
import { LoadWithDefaultImage } from 'app/components'
import { AdaptStyleSheet, formatLocalTime, mediumFont, numberFont, pxToDp, regularFont } from 'app/utils'
import { Text } from 'design-kit'
import { View } from 'react-native'
import type { BettingMatchInfo } from '../service'

/** A football match, across the whole width. */
export function MatchInfoCard({ matchInfo }: { matchInfo: BettingMatchInfo }) {
  // Text in milliseconds becomes a number here. A missing time or a word gives NaN and "0" gives
  // 0; in these cases the fallbacks 19:00 and Tue, Sep 4 are shown.
  const kickOff = Number(matchInfo.scheduledTime)
  return (
    <View style={styles.row}>
      <View style={[styles.team, styles.home]}>
        <Text color="colorTextWhite" numberOfLines={2} style={[styles.name, styles.homeName]}>
          {matchInfo.homeName}
        </Text>
        <TeamLogo uri={matchInfo.homeLogo} />
      </View>
      <View style={styles.kickOff}>
        <Text color="colorTextWhite" style={styles.time}>
          {formatLocalTime(kickOff, 'HH:mm') || '19:00'}
        </Text>
        <Text color="colorTextWhite" style={styles.date}>
          {formatLocalTime(kickOff, 'ddd, MMM D') || 'Tue, Sep 4'}
        </Text>
      </View>
      <View style={[styles.team, styles.away]}>
        <TeamLogo uri={matchInfo.awayLogo} />
        <Text color="colorTextWhite" numberOfLines={2} style={styles.name}>
          {matchInfo.awayName}
        </Text>
      </View>
    </View>
  )
}

/**
 * The key mounts a new image when the address changes, so that nothing remembered about the old
 * picture carries over.
 */
const TeamLogo = ({ uri }: { uri?: string }) => (
  <LoadWithDefaultImage key={uri} source={{ uri }} fallback={<View style={styles.logo} />} style={styles.logo} />
)

/**
 * Half of the team's height of 44, which makes the inner ends full half-circles.
 */
const ROUND = pxToDp(22)

const styles = AdaptStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  team: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: pxToDp(8),
    height: 44,
    paddingHorizontal: 8,
    backgroundColor: '#2A0F6B',
  },
  home: { borderTopRightRadius: ROUND, borderBottomRightRadius: ROUND },
  away: { borderTopLeftRadius: ROUND, borderBottomLeftRadius: ROUND },
  name: { ...mediumFont(13), lineHeight: 16, flex: 1 },
  homeName: { textAlign: 'right' },
  logo: { width: 28, height: 28, borderRadius: pxToDp(14), backgroundColor: '#FFFFFF' },
  kickOff: { width: 95, alignItems: 'center' },
  time: numberFont(20),
  date: regularFont(11),
})
