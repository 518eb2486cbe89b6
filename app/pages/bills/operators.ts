/** The fields of a mobile network that number fields and lists of operators use. */
export interface OperatorItem {
  /** The address of the logo. */
  getOperatorUrl(): string
  getOperatorName(): string
  getOperatorCode(): string
  isSuspended(): boolean
  /** Another name that the back-end may use for the network of a number. */
  network?: string
}

/** Finds the operator by the network's name, in upper or lower case. */
export const findOperator = <Operator extends OperatorItem>(operators: Operator[], network?: string | null) => {
  const wanted = network?.toLowerCase()
  if (!wanted) return
  return operators.find(operator =>
    [operator.getOperatorCode(), operator.getOperatorName(), operator.network].some(
      name => name?.toLowerCase() === wanted,
    ),
  )
}
