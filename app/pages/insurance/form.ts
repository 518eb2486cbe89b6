import RNBridge from 'app/bridge'
import { tellRefusal } from 'app/components/savings'
import { formatLocalTime, fromJson, useFormScroll, useOneAtATime } from 'app/utils'
import dayjs from 'dayjs'
import { useState } from 'react'
import { Keyboard } from 'react-native'
import { convertToMidnight } from './rules'

/** For requests whose refusals the screen reports. */
export const tellInsuranceFailure = (error: unknown) => tellRefusal(error, 'Network Error')

/** An entry of a picker: its text, and its value. */
export interface PickerEntry {
  stateName: string
  stateCode: string | number
}

// The host's pickers resolve with undefined when they are cancelled, or have no entries.

export async function pickText(title: string, listData: string[] = [], selectedIndex = 0) {
  Keyboard.dismiss()
  if (listData.length === 0) return undefined
  return RNBridge.showCommonPopViewWithArray({ listData, selectedIndex, title }).catch(() => undefined)
}

export async function pickEntry(title: string, entries: PickerEntry[], selectedIndex = 0) {
  Keyboard.dismiss()
  if (entries.length === 0) return undefined
  const listData = entries.map(({ stateName, stateCode }) => ({ stateName, stateCode: String(stateCode) }))
  const row = await RNBridge.showSingleColumnPopView({ listData, selectedIndex, title }).catch(() => undefined)
  const code = String((fromJson(row) as PickerEntry | undefined)?.stateCode)
  return entries.find(({ stateCode }) => String(stateCode) === code)
}

/** A day of the last hundred years, by default up to yesterday, as "YYYY-MM-DD". */
export async function pickDay(title: string, endDate = dayjs().subtract(1, 'day').valueOf()) {
  Keyboard.dismiss()
  const picker = { title, startDate: convertToMidnight(), endDate }
  const time = await RNBridge.showDatePickerByMode(picker).catch(() => undefined)
  return formatLocalTime(time, 'YYYY-MM-DD') || undefined
}

/** For a field that depends on the state. */
export async function askForState() {
  RNBridge.showShortToast('Please select state first')
  return undefined
}

/** The texts of a form, and its error. A form shows one error at a time. */
export function useForm<Name extends string>(initial: Record<Name, string>) {
  const [values, setValues] = useState(initial)
  const [error, setError] = useState<{ name: string; text: string }>()
  const { run } = useOneAtATime()
  const scroll = useFormScroll<Name>()
  const errorOf = (name: Name) => (error?.name === name ? error.text : undefined)

  function set(name: Name, text: string) {
    setValues(before => ({ ...before, [name]: text }))
    setError(shown => (shown?.name === name ? undefined : shown))
  }

  return {
    values,
    set,
    errorOf,
    /** Replaces any other error. */
    setError: (name: Name, text?: string) => setError(text ? { name, text } : undefined),
    /** For the `InsurancePage` around the fields. */
    scrollRef: scroll.scrollRef,
    /** For a `FormField` that is typed into. */
    typed: (name: Name) => ({
      spot: scroll.at(name),
      value: values[name],
      error: errorOf(name),
      onChangeText: (text: string) => set(name, text),
    }),
    /** For a `FormField` that opens a picker. A new choice clears the field that depends on it. */
    picked: (name: Name, pick: () => Promise<string | undefined>, dependent?: Name) => ({
      spot: scroll.at(name),
      value: values[name],
      error: errorOf(name),
      placeholder: 'Please select',
      editable: false,
      onPress: () =>
        void run(pick).then(text => {
          if (text === undefined || text === values[name]) return
          set(name, text)
          if (dependent) set(dependent, '')
        }),
    }),
    /** Shows the first of the errors and scrolls to it. Returns true if there is none. */
    passes(errors: Partial<Record<Name, string | false>>) {
      const [name, text] = Object.entries<string | false | undefined>(errors).find(([, found]) => found) ?? []
      setError(name && text ? { name, text } : undefined)
      return scroll.passes(errors)
    },
  }
}

export type Form<Name extends string> = ReturnType<typeof useForm<Name>>
