import { amountFmt, decimalToCents } from 'app/utils'
import type { KeyboardTypeOptions } from 'react-native'
import { dayText } from '../rules'

type Value = string | number | undefined

const isPresent = (value: Value) => (typeof value === 'number' ? !Number.isNaN(value) : !!value)

interface ItemSettings {
  /** The field in the request. An item without one adds nothing to a request, and does not block it. */
  key?: string
  isDisable?: boolean
  isOption?: boolean
  /** Replaces the item's own contribution. */
  extract?: (item: PIMotorEditItem, isEdit: boolean) => object
  /** Returns the error of a value. */
  check?: (item: PIMotorEditItem) => string | undefined
}

/**
 * A row of a form; it is mutated. `isEdit` means that the form edits a record, so each row is compared with its
 * original.
 */
export class PIMotorEditItem<Settings extends ItemSettings = ItemSettings> {
  readonly title: string
  readonly settings: Settings
  /** The prompt: placeholder, picker title, and the error of a required row that is empty. */
  readonly hold: string
  isFocus = false
  orgValue: Value
  text: string | undefined
  value: Value
  error: string | undefined
  top = 0
  height = 0

  constructor(title: string, settings: Settings, prefix = 'Please select ') {
    this.title = title
    this.settings = settings
    this.hold = prefix + title.toLowerCase()
  }

  get isDisable() {
    return !!this.settings.isDisable
  }

  private get isActive() {
    return !!this.settings.key && !this.isDisable
  }

  private get differs() {
    return (isPresent(this.value) || isPresent(this.orgValue)) && this.value !== this.orgValue
  }

  private get isFilled() {
    return !!this.settings.isOption || isPresent(this.value)
  }

  onCheckChanged() {
    return this.isActive && this.differs
  }

  onCheckSubmit(isEdit: boolean) {
    const isCanSubmit = this.isActive ? this.isFilled && (!isEdit || this.differs) : !isEdit
    return { isCanSubmit, isHasError: !!this.error }
  }

  onCheckError(isEdit: boolean) {
    if (!this.error && this.isActive && (!isEdit || this.differs)) {
      if (!this.isFilled) this.error = this.hold
      else if (isPresent(this.value)) this.error = this.settings.check?.(this)
    }
    return { errorDesc: this.error }
  }

  onExtractKV(isEdit: boolean): object {
    const { key, extract } = this.settings
    const contributes = isEdit ? this.differs && this.isFilled : isPresent(this.value)
    if (!key || this.error || !contributes) return {}
    return extract ? extract(this, isEdit) : { [key]: this.onGetRealValue() }
  }

  onGetRealValue(): Value {
    return this.value
  }

  onClearError() {
    this.error = undefined
  }

  onResetError(text: string) {
    this.error = text
  }

  onResetLayout(top: number, height: number) {
    this.top = top
    this.height = height
  }
}

interface InputOption {
  maxLength: number
  keyboardType: KeyboardTypeOptions
  /** Holds naira, and submits minor units. */
  isAmountStyle: boolean
}

function minorUnitsIn(text = '') {
  const digits = text.replace(/[^\d.]/g, '')
  return digits === '' || Number.isNaN(Number(digits)) ? undefined : decimalToCents(Number(digits))
}

export class PIMotorEditInputItem extends PIMotorEditItem {
  readonly option: InputOption

  constructor(title: string, settings: ItemSettings & { option?: Partial<InputOption> }) {
    super(title, settings, 'Please enter ')
    this.option = { maxLength: 100, keyboardType: 'default', isAmountStyle: false, ...settings.option }
  }

  onSetOriginText(origin: Value) {
    const asText = (number: number) => (this.option.isAmountStyle ? amountFmt(number, false, true) : String(number))
    const text = typeof origin === 'number' ? asText(origin) : origin
    this.orgValue = text
    if (!isPresent(this.value)) this.onResetInputText(text)
  }

  onResetInputText(text: string | undefined) {
    this.text = text
    this.value = text
  }

  /** When the field is left, an amount is written out. */
  onEndEditing() {
    this.onClearError()
    if (!this.option.isAmountStyle || !this.text) return
    const amount = minorUnitsIn(this.text)
    if (amount === undefined) this.onResetError(`Incorrect ${this.title} Entry`)
    else this.onResetInputText(amountFmt(amount, false, true))
  }

  override onGetRealValue() {
    return this.option.isAmountStyle ? minorUnitsIn(this.text) : this.value
  }
}

/** `select` replaces the host's picker. */
export class PIMotorEditDateItem extends PIMotorEditItem<ItemSettings & { select?: () => void }> {
  onSetOriginStamp(origin: Value) {
    this.orgValue = origin
    if (!isPresent(this.value)) this.onResetDateStamp(origin)
  }

  /** A text is shown as it is, a number as the day of that time. */
  onResetDateStamp(stamp: Value) {
    this.value = stamp
    this.text = typeof stamp === 'string' ? stamp : dayText(stamp)
  }
}

interface SelectSettings extends ItemSettings {
  source?: string[]
  /** Replaces the host's picker. */
  select?: () => void
  /** Text and value for the item's position. It may change other items when the position has moved. */
  map?: (item: PIMotorEditSelectItem, hasMoved: boolean) => [text: string, value: Value]
  /** Whether the picker can open. */
  depend?: (item: PIMotorEditSelectItem) => boolean
}

export class PIMotorEditSelectItem extends PIMotorEditItem<SelectSettings> {
  source = this.settings.source ?? []
  index: number | undefined

  private moveTo(index: number | undefined, hasMoved: boolean) {
    const { map } = this.settings
    this.index = map && index !== undefined && index in this.source ? index : undefined
    return this.index === undefined ? undefined : map?.(this, hasMoved)
  }

  onSetOriginIndex(index: number | undefined) {
    const before = this.index
    this.orgValue = this.moveTo(index, false)?.[1]
    if (isPresent(this.value)) this.index = before
    else this.onResetSelectIndex(index)
  }

  onResetSelectIndex(index: number | undefined) {
    const [text, value] = this.moveTo(index, index !== this.index) ?? []
    this.text = text
    this.value = value
  }

  onResetSource(source: string[] = [], index?: number) {
    this.source = source
    this.onResetSelectIndex(index)
  }
}

export class PIMotorEditGroup {
  readonly title: string
  readonly items: PIMotorEditItem[]

  constructor(title: string, items: PIMotorEditItem[]) {
    this.title = title
    this.items = items
  }
}

const itemsOf = (sections: PIMotorEditGroup[]) => sections.flatMap(({ items }) => items)

/** Whether all rows are filled (or, for a record, something has changed) and none has an error. */
export function onCheckSubmitStatus(sections: PIMotorEditGroup[], isEdit: boolean) {
  const checks = itemsOf(sections).map(item => item.onCheckSubmit(isEdit))
  const isReady = ({ isCanSubmit }: (typeof checks)[number]) => isCanSubmit
  return (isEdit ? checks.some(isReady) : checks.every(isReady)) && !checks.some(({ isHasError }) => isHasError)
}

/** Returns the first error, which also stays on its row. */
export const onCheckSubmitError = (sections: PIMotorEditGroup[], isEdit: boolean) =>
  itemsOf(sections).find(item => item.onCheckError(isEdit).errorDesc)?.error

export const onExtractBody = (sections: PIMotorEditGroup[], isEdit: boolean): object =>
  Object.assign({}, ...itemsOf(sections).map(item => item.onExtractKV(isEdit)))
