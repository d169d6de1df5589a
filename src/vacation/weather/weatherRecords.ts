/** Degrees Celsius. */
export interface Temperature {
  c: number | string;
}

export interface TemperatureRange {
  maxTemp: Temperature;
  minTemp: Temperature;
}

/** The weather of a part of a day. */
export interface WeatherPhase {
  iconUrl?: string;
  /** In a few words, such as "Light rain". */
  phrase?: string;
}

export interface DailyWeatherEntry {
  dayWeather?: WeatherPhase;
  eveningWeather?: WeatherPhase;
  temperatureRange: TemperatureRange;
}

/** Who supplies the data. */
export interface WeatherProviderInfo {
  provider?: string;
  providerImageUrl?: string;
  providerUrl?: string;
}

export interface DailyWeatherAnswer {
  info?: WeatherProviderInfo;
  /** By day, such as "2027-03-05". */
  output?: Record<string, DailyWeatherEntry | undefined>;
}

export interface ClimateAnswer {
  info?: WeatherProviderInfo;
  /** By the month's number, from "1". */
  output?: Record<string, Partial<TemperatureRange> | undefined>;
}
