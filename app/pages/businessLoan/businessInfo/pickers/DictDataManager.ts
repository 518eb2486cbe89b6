import type { CommonDictItem } from '../../api'
import type { OptionValue } from '../record'

export const optionValueOf = (code: unknown, value: string): OptionValue => ({
  code: Number.parseInt(String(code), 10) || 0,
  value,
})

/** Finds a dictionary's items by name. If two have the same name, the first one is used. */
export class DictDataManager {
  private readonly items: CommonDictItem[]

  constructor(items: CommonDictItem[]) {
    this.items = items.filter(item => item?.name)
  }

  getSimpleOptions() {
    return this.items.map(({ code, name, icon }) => ({ code: String(code), name, icon }))
  }

  getCodeByName(name: string) {
    return this.items.find(item => item.name === name)?.code
  }

  toOptionValue(name: string) {
    const code = this.getCodeByName(name)
    return code === undefined ? undefined : optionValueOf(code, name)
  }
}
