/*
 * Shows a sheet with a list of reasons and reports either the picked one or that the sheet was
 * closed. The parent opens it through the ref and passes the reasons along as content. Both ways
 * out run through end, which hides the sheet first and then tells the parent.
 */
import { IconFont, px, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { Pressable, ScrollView, StyleSheet } from 'react-native'
import { LoanButton, useLoanAccent } from '../../../components/LoanButton'
import { type DialogRef, useDialog } from '../../../components/useDialog'
import type { NonBorrowReasons } from '../../service'
import { Sheet } from './sheets'

interface ReasonProps {
  ref: DialogRef<NonBorrowReasons>
  /** The sheet was closed without a reason. */
  onClosed: () => void
  /**
   * Receives the id as a number, whatever form it had in the list.
   */
  onSubmit: (reasonId: number) => void
}

/** Asks for one reason why the member leaves without a loan. */
export function NonBorrowReasonDialog({ ref, onClosed, onSubmit }: ReasonProps) {
  const { colors } = useTheme()
  const accent = useLoanAccent()
  // Holds a single id, so a second pick replaces the first. It is undefined while nothing is
  // picked.
  const [chosen, setChosen] = useState<number>()
  const { visible, content, hide } = useDialog(ref, () => setChosen(undefined))

  // Once the sheet has been rendered as hidden, a further call does nothing, so a late close or
  // press isn't reported again.
  function end(tell: () => void) {
    if (!visible) return
    hide()
    tell()
  }

  return (
    <Sheet visible={visible} title="Before you go" maskClosable={false} onClose={() => end(onClosed)}>
      <Text variant="fontT3" color="colorTextNormal" lineHeight={px(20)}>
        Help us improve! What stopped you from applying today? Select all that apply
      </Text>
      <ScrollView>
        {content?.reasonList?.map(({ reasonId, reasonDesc }) => {
          // Ids are compared as numbers, so "3" and 3 are the same. A reason with an undefined id
          // turns into NaN, which equals nothing: its row never looks chosen, and the
          // Number.isFinite test keeps Confirm disabled.
          const isChosen = Number(reasonId) === chosen
          return (
            <Pressable
              key={reasonId ?? reasonDesc}
              accessibilityRole="radio"
              aria-checked={isChosen}
              onPress={() => setChosen(Number(reasonId))}
              style={[styles.reason, { borderBottomColor: colors.colorSeparateLineDark }]}
            >
              <Text variant="fontT3" color="colorTextMain" flex={1}>
                {reasonDesc}
              </Text>
              <IconFont
                name={isChosen ? 'CircleFill' : 'CircleOutline'}
                size={px(20)}
                color={isChosen ? accent : colors.colorTextAssist}
              />
            </Pressable>
          )
        })}
      </ScrollView>
      <LoanButton
        title="Confirm"
        marginTop="spacingX6"
        disabled={!Number.isFinite(chosen)}
        onPress={() => end(() => onSubmit(Number(chosen)))}
      />
    </Sheet>
  )
}

const styles = StyleSheet.create({
  reason: { minHeight: px(56), flexDirection: 'row', alignItems: 'center', gap: px(8), borderBottomWidth: 1 },
})
