import { useEffect, useRef } from 'react'

/** Calls back after each render that brought another value; never for the first one. */
export function useOnChange(value: unknown, onChange: () => void): void {
  const previous = useRef(value)
  useEffect(() => {
    if (value === previous.current) return
    previous.current = value
    onChange()
  }, [value, onChange])
}
