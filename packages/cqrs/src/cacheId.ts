export type QueryParameters = Record<string, string | number | boolean>

/** The same values give the same id, whatever order their fields were written in. */
export function generateCacheId(queryName: string, parameters?: QueryParameters | null): string {
  if (!parameters) return queryName
  const values = Object.keys(parameters)
    .sort()
    .map((key) => `-${parameters[key]}`)
  return queryName + values.join('')
}
