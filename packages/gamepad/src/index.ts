// The package under its shorter name, which callers may use as well.
export * from '@pallix/gamepad-visual'
