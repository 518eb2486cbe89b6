/*
 * Joins the number field, the contacts, the recent numbers and the operator list into one input.
 * The parent owns the number and the chosen operator; here live the position of the drop-down and
 * the digits being looked up. Typed, picked and recent numbers all go through `enter`, which
 * reports the number and then starts the lookup of its network. An operator found that way reaches
 * the parent through the same `onSelectBiller` as one chosen by hand, and a choice by hand ends
 * the lookup so that it has the last word.
 */
import RNBridge from 'app/bridge'
import { LoadWithDefaultImage } from 'app/components'
import { listIn, useLoad } from 'app/request'
import { AdaptStyleSheet, digitsOnly, isFastClick, numberFont, pxToDp, regularFont } from 'app/utils'
import { IconFont, Text, TextField, useTheme } from 'design-kit'
import { type Ref, useRef, useState } from 'react'
import {
  type HostInstance,
  Keyboard,
  ScrollView,
  StyleSheet,
  type TextInputInstance,
  TouchableOpacity,
  View,
} from 'react-native'
import { findOperator, type OperatorItem } from '../operators'
import { acceptPhone, isWholePhone, LOCAL_DIGITS, pickContact } from '../phones'
import { getRecentPhone, queryPhoneCarrier } from '../service'
import { OperatorModal } from './OperatorModal'

interface PhoneInputWithOperatorProps<Operator> {
  /** The number field. */
  ref?: Ref<TextInputInstance>
  /**
   * Without one, the button is read out as "Operator: none".
   */
  selectedBiller?: Operator
  billerList: Operator[]
  /** Called when the user has chosen an operator, or the entered number belongs to another one. */
  onSelectBiller: (biller: Operator) => void
  /**
   * The field shows this value and keeps no copy, so the parent must store what the two callbacks
   * report.
   */
  phone: string
  /** Gets the number with blanks between its groups. */
  onPhoneChange: (text: string) => void
  /** Gets the number in the same format. `onPhoneChange` is not called then. */
  onRecentPhoneSelected: (text: string) => void
  placeholder: string
  /** Includes the blanks. */
  maxLength: number
}

/** The number to recharge, typed or picked, and its mobile network. */
export function PhoneInputWithOperator<Operator extends OperatorItem>(props: PhoneInputWithOperatorProps<Operator>) {
  const { ref, selectedBiller, billerList, onSelectBiller, phone, onPhoneChange, onRecentPhoneSelected } = props
  const { colors } = useTheme()
  const recentPhones = useRecentPhones()
  // Gets the parent's callback directly, not the handler of the modal: that one would reset the
  // search as if the user had chosen.
  const searchOperator = useOperatorSearch(billerList, onSelectBiller)
  const operatorButton = useRef<HostInstance>(null)
  // `top` outlives the closing, so that the panel stays in its place while the modal fades out.
  const [dropdown, setDropdown] = useState({ isOpen: false, top: 0 })

  // Measures at each press, since the button may have moved with the page, and opens the list once
  // the position is known. A button at y 300 with a height of 24 puts the list at 324 plus the
  // gap. The wrapping view is not collapsable because it must exist natively to be measured.
  const openOperators = () =>
    operatorButton.current?.measureInWindow((_x, y, _width, height) =>
      setDropdown({ isOpen: true, top: y + height + pxToDp(8) }),
    )

  // `report` lets a recent number go to its own callback in place of `onPhoneChange`, while the
  // lookup and the keyboard are handled alike. An incomplete or empty number is passed on too: it
  // stops a lookup that no longer fits the field.
  const enter = (number: string, report = onPhoneChange) => {
    report(number)
    searchOperator(number)
    // Closes the keyboard, so that the offers for the number can be seen.
    if (isWholePhone(number)) Keyboard.dismiss()
  }

  /** If a contact cannot be recharged, the field is cleared: otherwise the previous number would be paid for. */
  function enterContact(number: string) {
    // A refused number becomes '', which isn't whole either, so both cases end in the message
    // below.
    const accepted = acceptPhone(number) ?? ''
    if (isWholePhone(accepted)) return enter(accepted)
    // Goes through `enter` and not just `onPhoneChange`, so that the lookup of the previous number
    // is dropped together with the number.
    enter('')
    RNBridge.showLongToast('This contact has no valid mobile number. Please choose another one.')
  }

  // Used as the image's key as well: another operator gets a new image, with nothing left over
  // from the one before.
  const logo = selectedBiller?.getOperatorUrl()
  return (
    <View>
      <View style={[styles.row, { borderBottomColor: colors.colorSeparateLine }]}>
        <View ref={operatorButton} collapsable={false}>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={`Operator: ${selectedBiller?.getOperatorName() || 'none'}`}
            activeOpacity={0.6}
            hitSlop={12}
            style={styles.operator}
            onPress={openOperators}
          >
            <LoadWithDefaultImage
              key={logo}
              source={{ uri: logo }}
              style={styles.logo}
              fallback={<View style={[styles.logo, { backgroundColor: colors.gray100 }]} />}
            />
            <IconFont name="ArrowFill" size={pxToDp(12)} color={colors.colorTextAssist} />
          </TouchableOpacity>
        </View>
        <TextField
          ref={ref}
          accessibilityLabel={props.placeholder}
          accept={acceptPhone}
          maxLength={props.maxLength}
          value={phone}
          onChangeText={text => enter(text)}
          placeholder={props.placeholder}
          placeholderTextColor={colors.colorTextAssist}
          keyboardType="phone-pad"
          returnKeyType="done"
          // Typing replaces the number of the last recharge.
          selectTextOnFocus
          style={[styles.number, { color: colors.colorTextMain }, !phone && styles.placeholder]}
        />
        <IconFont
          name="Addressbook"
          accessibilityLabel="Contacts"
          size={pxToDp(20)}
          color={colors.colorPrimary}
          onPress={() => {
            // A quick second tap must not open the contacts twice.
            if (!isFastClick()) void pickContact(enterContact)
          }}
        />
      </View>
      {recentPhones.length > 0 && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.recent}
        >
          {recentPhones.map(recent => (
            <TouchableOpacity
              key={recent}
              accessibilityRole="button"
              activeOpacity={0.6}
              hitSlop={{ top: 8, bottom: 8 }}
              style={[styles.chip, { borderColor: colors.colorSeparateLineDark }]}
              onPress={() => enter(recent, onRecentPhoneSelected)}
            >
              <Text variant="fontT2" color="colorTextNormal">
                {recent}
              </Text>
            </TouchableOpacity>
          ))}
        </ScrollView>
      )}
      <OperatorModal
        visible={dropdown.isOpen}
        dropdownTop={dropdown.top}
        billerList={billerList}
        onClose={() => setDropdown(({ top }) => ({ isOpen: false, top }))}
        onSelectBiller={biller => {
          // Has to be reset, or a late answer for the entered number could replace the operator
          // that the user has just chosen. The same number entered again later is looked up anew.
          searchOperator('')
          onSelectBiller(biller)
        }}
      />
    </View>
  )
}

function useRecentPhones() {
  // Until the records are there, or if there are none, the list is empty and the row of chips
  // takes no room.
  const records = listIn(useLoad(getRecentPhone).data?.data) ?? []
  // Numbers that `acceptPhone` refuses fall out, as `flatMap` adds nothing for an empty array.
  // Duplicates go after the formatting, so two spellings that give the same text make one chip;
  // the text is also the chip's key and must be unique.
  return [...new Set(records.flatMap(({ phone }) => acceptPhone(phone ?? '') || []))]
}

/**
 * Looks up the operator of a complete number. Ignores the answer if the number has changed, or the user has chosen an
 * operator.
 */
function useOperatorSearch<Operator extends OperatorItem>(billerList: Operator[], onFound: (biller: Operator) => void) {
  // Holds digits without blanks. A change of the grouping alone leaves the state as it was and
  // starts no new lookup.
  const [digits, setDigits] = useState('')
  useLoad(() => queryPhoneCarrier(digits), {
    key: digits,
    enabled: digits.length === LOCAL_DIGITS,
    onData({ data: network }) {
      const operator = findOperator(billerList, network)
      // If no listed operator matches the network, the present choice stays.
      if (operator) onFound(operator)
    },
  })
  // Any length may be passed: a number that is too short, or '', switches the lookup off through
  // `enabled`.
  return (phone: string) => setDigits(digitsOnly(phone))
}

const styles = AdaptStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 56,
    marginHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  operator: { flexDirection: 'row', alignItems: 'center' },
  logo: { width: 24, height: 24, marginRight: 6, borderRadius: pxToDp(12) },
  number: {
    ...numberFont(14),
    flex: 1,
    minWidth: pxToDp(160),
    height: 52,
    padding: 0,
    marginRight: 12,
    textAlign: 'right',
  },
  placeholder: regularFont(14),
  recent: { paddingTop: 12, paddingBottom: 4, paddingLeft: 16, paddingRight: 8 },
  chip: {
    height: 26,
    paddingHorizontal: 10,
    marginRight: 8,
    borderWidth: 1,
    borderRadius: pxToDp(13),
    justifyContent: 'center',
  },
})
