/** A mobile network that sells something: what number entries and lists of operators ask of it. */
export interface OperatorItem {
  /** The address of the logo. */
  getOperatorUrl(): string
  getOperatorName(): string
  getOperatorCode(): string
  isSuspended(): boolean
  /** Another name, by which the back-end may call the network of a number. */
  network?: string
}

/** The operator of a number, from the network's name in any letter case. */
export const findOperator = <Operator extends OperatorItem>(operators: Operator[], network?: string | null) => {
  const wanted = network?.toLowerCase()
  if (!wanted) return
  return operators.find(operator =>
    [operator.getOperatorCode(), operator.getOperatorName(), operator.network].some(
      name => name?.toLowerCase() === wanted,
    ),
  )
}
