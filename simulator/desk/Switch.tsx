/**
 * A row of buttons for choosing one value. The parent holds the value: a click only reports the
 * option through choose. The texts are the keys, so they must differ within a switch.
 */
interface SwitchProps<Value> {
  label: string
  options: [Value, string][]
  value: Value
  choose: (value: Value) => void
}

export function Switch<Value extends string | number | boolean>({ label, options, value, choose }: SwitchProps<Value>) {
  return (
    <fieldset aria-label={label}>
      {options.map(([option, text]) => (
        <button type="button" key={text} aria-pressed={option === value} onClick={() => choose(option)}>
          {text}
        </button>
      ))}
    </fieldset>
  )
}
