import { is_obj, type Json } from './readers'

type ModelArguments = [data?: unknown, navigation?: object, onEvent?: ModelHandler]
type ModelHandler = (name: string, value?: unknown) => void

/**
 * The base of models that read a reply once and hold what a screen shows of it. Subclasses read their fields from `data`
 * with the safe getters, as field initialisers or in their constructor, and are made with `init`.
 */
export class VXModel {
  readonly data: Json
  /** The screen's own; its type is not known this far down. */
  readonly navigation: ModelArguments[1]
  readonly onEvent: ModelArguments[2]
  /** Whether there is anything to show; subclasses may say otherwise. */
  isValidData: boolean

  constructor(...[data, navigation, onEvent]: ModelArguments) {
    this.data = is_obj(data) ? data : {}
    this.navigation = navigation
    this.onEvent = onEvent
    this.isValidData = is_obj(data, true)
  }

  static init<T extends VXModel>(this: new (...args: ModelArguments) => T, ...args: ModelArguments): T {
    const model = new this(...args)
    model.overrideInitStorageProps()
    model.overrideInitCalculationProps()
    return model
  }

  /** Corrects values that were read. */
  overrideInitStorageProps() {}

  /** Derives the fields that the screen shows. */
  overrideInitCalculationProps() {}

  /** Reports an action of the user to the screen. */
  handle(name: string, value?: unknown) {
    this.onEvent?.(name, value)
  }
}
