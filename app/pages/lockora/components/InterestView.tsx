/*
 * Draws a row that shows whether interest is off and, after a confirmation, sends the opposite
 * state to the service. A successful change goes on to the host, to the loaded state and to the
 * parent, in that order. A failed one leaves the state open, so it is read again, and the row can
 * turn into a retry button until an answer comes.
 */
import RNBridge from 'app/bridge'
import { setInterestDisabled } from 'app/bridge/commands'
import { withBlockingLoader } from 'app/bridge/hostLoader'
import { tellRefusal } from 'app/components/savings'
import { getInterestConfig, INTEREST_OFF, interestSwitchConfigUpdate } from 'app/components/savings/service'
import { dataOf, TRY_AGAIN, useLoad } from 'app/request'
import { isIOS, useOneAtATime } from 'app/utils'
import { Box, IconFont, Modal, px, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { Pressable, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'

interface InterestViewProps {
  /** Undefined until it has loaded. Here and in `onChanged`, true means that interest is switched off. */
  interestSwitch?: boolean
  onChanged?: (isOff: boolean) => void
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

/** Switches the interest on all savings off or on. */
export function InterestView({ interestSwitch = false, onChanged, style, textStyle }: InterestViewProps) {
  const { colors } = useTheme()
  const { run } = useOneAtATime()
  /** Undefined once a change got no reply. */
  const [wasOff, setWasOff] = useState<boolean | undefined>(interestSwitch)
  const state = useLoad(async () => dataOf(await getInterestConfig()).switchStatus === INTEREST_OFF, {
    keepsFresh: true,
  })
  // The loaded value wins, and `wasOff` fills in only while there is none. `??` matters here: a
  // loaded false must not fall through to `wasOff`.
  const isOff = state.data ?? wasOff
  /** A change without a reply may have been made nevertheless. */
  const readBack = async () => {
    // Undefined means that the read gave no answer, so the parent is told nothing rather than a
    // guess.
    const isNowOff = await state.refresh()
    if (isNowOff !== undefined) onChanged?.(isNowOff)
  }

  const change = () =>
    run(async () => {
      // The target is the opposite of what the row shows: with interest off it sends 0, otherwise
      // `INTEREST_OFF`.
      const switchStatus = isOff ? 0 : INTEREST_OFF
      // `doubt` runs whether the request succeeds or fails, and before `setData` below puts in the
      // new value. A rejection skips the remaining steps and lands in the catch.
      await withBlockingLoader(() => interestSwitchConfigUpdate({ switchStatus })).finally(state.doubt)
      // iOS gets the new state as a boolean, other platforms as the status number. It is not
      // awaited and its rejection is dropped, because the change has already been made by then.
      RNBridge.nativeBridge(setInterestDisabled(isIOS() ? !isOff : switchStatus)).catch(() => {})
      state.setData(!isOff)
      onChanged?.(!isOff)
    }).catch(error => {
      tellRefusal(error, TRY_AGAIN)
      // Drops the fallback, so that the row offers Retry instead of an old state when nothing is
      // loaded.
      setWasOff(undefined)
      void readBack()
    })

  const ask = () =>
    Modal.confirm({
      title: 'Reminder',
      content: `You will ${isOff ? 'start earning' : 'earn no'} interest on your savings and earnings account (Tillora, Fixed Savings, Target Savings, Spend & Save and Lockora), please confirm to continue.`,
      onOk: () => void change(),
    })

  return (
    <Pressable
      accessibilityRole={isOff === undefined ? 'button' : 'switch'}
      aria-checked={isOff}
      onPress={isOff === undefined ? readBack : ask}
      style={[styles.row, style]}
    >
      <IconFont name="InterestSet" size={px(18)} color={colors.colorTextMain} />
      <Text variant="fontT3" color="colorTextMain" flex={1} style={textStyle}>
        Disable interest on savings
      </Text>
      {isOff === undefined ? (
        <Text variant="fontT2" color="colorPrimary">
          Retry
        </Text>
      ) : (
        <Box
          backgroundColor={isOff ? 'colorSuccess' : 'colorTextDisable'}
          alignItems={isOff ? 'flex-end' : 'flex-start'}
          style={styles.track}
        >
          <Box backgroundColor="iconWhite" style={styles.knob} />
        </Box>
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: { height: px(44), flexDirection: 'row', alignItems: 'center', gap: px(6) },
  track: { width: px(36), height: px(20), borderRadius: px(10), padding: px(2) },
  knob: { width: px(16), height: px(16), borderRadius: px(8) },
})
